import { useApi } from '@/core/cache';

import { fetchProfile, setProfile } from './changeProfile';
import { useProfile } from './useProfile';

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
