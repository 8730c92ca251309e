import { UserApi } from '@/core/api';
import type { MirroredSettings } from '@contract/user';

const MIRRORED = ['onboardingFinished', 'applicationRatingSubmitted', 'lastRatingShown'] as const;

/** Tells the service about the changes that it keeps a copy of; nobody waits for its answer. */
export function mirrorSettings(changes: MirroredSettings) {
  const mirrored = MIRRORED.filter(key => key in changes).map(key => [key, changes[key]]);
  if (mirrored.length > 0) void UserApi.updateSettings(Object.fromEntries(mirrored));
}
