import { useAppSelector } from '@/core/store';

import { updateProfile } from './changeProfile';

/** The same for both partners; a user without a partner is a couple of one. */
export function toCoupleIdFromUserIds(userId: string, partnerUserId?: string | null): string {
  if (!partnerUserId) return userId;
  return userId > partnerUserId ? `${userId}:${partnerUserId}` : `${partnerUserId}:${userId}`;
}

/** Empty without a user. */
export const useUserId = () => useAppSelector(state => state.profile.userId);

export const useCurrentLanguageTag = () =>
  useAppSelector(state => state.profile.locale?.languageTag);

export const useUpdateProfile = () => updateProfile;
