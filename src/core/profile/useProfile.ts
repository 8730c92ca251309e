import { useMemo } from 'react';

import { useSettings } from '@/core/settings';
import { useAppSelector } from '@/core/store';

import { overrideCreated } from './overrideCreated';
import { toProfileCheckList } from './profileCheckList';
import { profileOperations } from './profileOperations';

/** The user's profile, what follows from it, and the operations that change it. */
export function useProfile() {
  const stored = useAppSelector(state => state.profile);
  const { overrideD0, overrideD1, overrideD8, overrideD14 } = useSettings().settings;

  return useMemo(() => {
    const overrides = { overrideD0, overrideD1, overrideD8, overrideD14 };
    const created = overrideCreated(overrides, new Date()) ?? stored.created;
    const profile = { ...stored, created };
    return { ...profileOperations, profile, profileCheckList: toProfileCheckList(profile) };
  }, [stored, overrideD0, overrideD1, overrideD8, overrideD14]);
}
