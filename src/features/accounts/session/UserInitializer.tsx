import { memo, useCallback, type ReactNode } from 'react';

import { useCacheInvalidate, type ApiCacheKey } from '@/core/cache';
import { useOnce, useOnRestart } from '@/core/hooks';
import { refreshServices } from '@/core/outsideServices';
import { useProfile } from '@/core/profile';
import { store } from '@/core/store';
import { runLater } from '@/lib/utils';

import { refreshUserSession, refreshUserState } from './initUser';

/**
 * Renews the session when a signed-in user has started the app, and restores a lost profile. The first frame
 * comes before: renewing loads the accounts library.
 */
export const UserInitializer = memo(function UserInitializer({
  children,
}: {
  children: ReactNode;
}) {
  const { setProfile } = useProfile();
  const renew = () =>
    // Without an identity there is nothing to renew; `useAuthStateMonitor` reports that.
    refreshUserState()
      .then(({ profile }) => {
        if (profile && !store.getState().profile.userId) setProfile(profile);
      })
      .catch(() => undefined);
  useOnce(() => void runLater(renew, 0));
  return children;
});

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
    // The whole profile, as a partner who has left is only missing from it. Another user may have signed in
    // by now.
    if (store.getState().profile.userId === userId) setProfile(profile);
  };
  // One that fails changes nothing, and the next return tries again.
  useOnRestart(() => void refresh().catch(() => undefined));
}

/**
 * Fetches the cached replies and the profile again after a change on the service. `except` names a reply
 * that already includes the change.
 */
export function useRefreshUser() {
  const invalidateCache = useCacheInvalidate();
  const { refreshProfile } = useProfile();
  return useCallback(
    async (withProfile = true, except?: ApiCacheKey) => {
      void invalidateCache(except);
      if (withProfile) await refreshProfile();
    },
    [invalidateCache, refreshProfile],
  );
}
