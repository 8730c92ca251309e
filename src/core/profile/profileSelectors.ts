import { useAppSelector } from '@/core/store';

import { updateProfile } from './changeProfile';

/** Empty until somebody is known. */
export const useUserId = () => useAppSelector(state => state.profile.userId);

export const useCurrentLanguageTag = () =>
  useAppSelector(state => state.profile.locale?.languageTag);

export const useUpdateProfile = () => updateProfile;
