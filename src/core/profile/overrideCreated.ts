import { subDays } from 'date-fns/subDays';

import type { AppSettings } from '@/core/settings';

type Overrides = Pick<AppSettings, 'overrideD0' | 'overrideD1' | 'overrideD8' | 'overrideD14'>;

/** When the debug tools want the profile to have been created; the first switch that is on counts. */
export function overrideCreated(settings: Overrides, now: Date): string | undefined {
  const { overrideD0, overrideD1, overrideD8, overrideD14 } = settings;
  const age = [overrideD0 && 0, overrideD1 && 1, overrideD8 && 8, overrideD14 && 14].find(
    days => typeof days === 'number',
  );
  return age === undefined ? undefined : subDays(now, age).toISOString();
}
