import { memo, useCallback, type ReactNode } from 'react';

import { useCacheInvalidate, type ApiCacheKey } from '@/core/cache';
import { useOnce, useOnRestart } from '@/core/hooks';
import { refreshServices } from '@/core/outsideServices';
import { fetchProfile, useProfile, useUserId } from '@/core/profile';
import { store } from '@/core/store';
import { runLater } from '@/lib/utils';

import { refreshUserSession, refreshUserState } from './initUser';

/**
 * Renews the session after the start, and restores the profile if it was lost. This happens after the first
 * frame, because it loads the large accounts library.
 */
export const UserInitializer = memo(function UserInitializer({
  children,
}: {
  children: ReactNode;
}) {
  const { setProfile } = useProfile();
  const renew = () =>
    // Does nothing without a signed-in user, which `useAuthStateMonitor` handles.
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
  const userId = useUserId();

  const refreshSession = async () => {
    const { response, user } = await refreshUserSession(userId);
    const profile = response?.profile;
    if (profile) await refreshServices(profile, user);
    return { data: profile };
  };
  const refresh = async () => userId && fetchProfile(refreshSession);
  // Ignore failures: it is tried again when the app next returns to the foreground.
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
