import { useOnRestart } from '@/core/hooks';
import { refreshServices } from '@/core/outsideServices';
import { useProfile } from '@/core/profile';
import { store } from '@/core/store';

import { refreshUserSession } from './refreshSession';

/** Renews the session and the stored profile at every return to the foreground. */
export function useUserRefresh() {
  const { profile: known, setProfile } = useProfile();
  const { userId } = known;

  const refresh = async () => {
    if (!userId) return;
    const { response, user } = await refreshUserSession(userId);
    const profile = response?.profile;
    if (!profile) return;
    await refreshServices(profile, user);
    // The whole one: a partner who has left is only missing from it. Somebody else may be here by now.
    if (store.getState().profile.userId === userId) setProfile(profile);
  };
  // One that fails changes nothing, and the next return tries again.
  useOnRestart(() => void refresh().catch(() => undefined));
}
