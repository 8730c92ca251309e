import { subDays } from 'date-fns/subDays';
import { useMemo } from 'react';

import { useApi } from '@/core/cache';
import { type AppSettings, useSettings } from '@/core/settings';
import { useAppSelector } from '@/core/store';

import { fetchProfile, setProfile, updateProfile } from './changeProfile';
import { toProfileCheckList } from './profileCheckList';
import { profileOperations } from './profileOperations';

type Overrides = Pick<AppSettings, 'overrideD0' | 'overrideD1' | 'overrideD8' | 'overrideD14'>;

/** When the debug tools want the profile to have been created; the first switch that is on counts. */
export function overrideCreated(settings: Overrides, now: Date): string | undefined {
  const { overrideD0, overrideD1, overrideD8, overrideD14 } = settings;
  const age = [overrideD0 && 0, overrideD1 && 1, overrideD8 && 8, overrideD14 && 14].find(
    days => typeof days === 'number',
  );
  return age === undefined ? undefined : subDays(now, age).toISOString();
}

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

async function refresh() {
  const { data, error } = await fetchProfile();
  if (error) throw error;
  if (data) setProfile(data);
  return data;
}

/** The stored profile, kept fresh for as long as the component is there. */
export function useProfileRefresh() {
  useApi('/profile', refresh);
  return useProfile().profile;
}

export const useUpdateProfile = () => updateProfile;
