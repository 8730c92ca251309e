import { subDays } from 'date-fns/subDays';
import { useMemo } from 'react';

import { useApi } from '@/core/cache';
import { type AppSettings, useSettings } from '@/core/settings';
import { useAppSelector } from '@/core/store';

import { fetchProfile, PROFILE_KEY } from './changeProfile';
import { toProfileCheckList } from './profileCheckList';
import { profileOperations } from './profileOperations';

type Overrides = Pick<AppSettings, 'overrideD0' | 'overrideD1' | 'overrideD8' | 'overrideD14'>;

/** The creation date that the debug tools simulate, if one of their switches is on. The first one counts. */
export function overrideCreated(settings: Overrides, now: Date): string | undefined {
  const { overrideD0, overrideD1, overrideD8, overrideD14 } = settings;
  const age = [overrideD0 && 0, overrideD1 && 1, overrideD8 && 8, overrideD14 && 14].find(
    days => typeof days === 'number',
  );
  return age === undefined ? undefined : subDays(now, age).toISOString();
}

/** The user's profile, its checklist, and the operations that change the profile. */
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
  return data;
}

/** The stored profile. It is fetched again on mount and on the usual events of `useApi`. */
export function useProfileRefresh() {
  useApi(PROFILE_KEY, refresh);
  return useProfile().profile;
}

const FIRST_NAME_CHECK_MS = 10_000;

/** Each call returns a longer pause. */
function growingPauses() {
  let next = FIRST_NAME_CHECK_MS;
  return () => {
    const pause = next;
    next *= 1.5;
    return pause;
  };
}

/**
 * Partners who accept an invitation by its link give their name only after the pairing. No event reports that, so
 * this asks for it. As some never give one, it asks less and less often.
 */
export function useAwaitPartnerName() {
  const { pairingCompleted, partnerName } = useProfile().profile;
  const isMissing = Boolean(pairingCompleted) && !partnerName;
  const refreshInterval = useMemo(() => (isMissing ? growingPauses() : 0), [isMissing]);
  useApi(isMissing ? PROFILE_KEY : null, refresh, { swrOptions: { refreshInterval } });
}
