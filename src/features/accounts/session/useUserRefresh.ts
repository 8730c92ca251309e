import { useOnRestart } from '@/core/hooks';
import { refreshServices } from '@/core/outsideServices';
import { useUpdateProfile, useUserId } from '@/core/profile';
import { refreshUserSession } from './refreshSession';

/** Renews the session and the stored profile at every return to the foreground. */
export function useUserRefresh() {
  const userId = useUserId();
  const updateProfile = useUpdateProfile();

  const refresh = async () => {
    if (!userId) return;
    const { response, user } = await refreshUserSession(userId);
    const profile = response?.profile;
    if (!profile) return;
    await refreshServices(profile, user);
    await updateProfile(profile);
  };
  // One that fails changes nothing, and the next return tries again.
  useOnRestart(() => void refresh().catch(() => undefined));
}
