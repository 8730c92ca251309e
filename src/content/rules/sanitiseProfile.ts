import type { ProfileRecord } from '@contract/profile';

/** Gives a profile without special dates an empty list of them, in place. */
export const sanitiseProfile = <T extends Pick<ProfileRecord, 'specialDates'>>(profile: T): T => {
  if (!profile.specialDates) profile.specialDates = [];
  return profile;
};
