import { ProfileApi } from '@/core/api';
import { useApi } from '@/core/cache';

import { setProfile } from './changeProfile';
import { useProfile } from './useProfile';

async function fetchProfile() {
  const { data, error } = await ProfileApi.get();
  if (error) throw error;
  if (data) setProfile(data);
  return data;
}

/** The stored profile, kept fresh for as long as the component is there. */
export function useProfileRefresh() {
  useApi('/profile', fetchProfile);
  return useProfile().profile;
}
