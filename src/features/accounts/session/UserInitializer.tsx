import { memo, useCallback, type ReactNode } from 'react';

import {
  useCacheClear,
  useCacheInvalidate,
  useRefetchMounted,
  type ApiCacheKey,
} from '@/core/cache';
import { useOnce, useOnChange, useOnRestart } from '@/core/hooks';
import { getCurrentUser } from '@/core/identity';
import { loadInTurn } from '@/core/lazyParts';
import { refreshServices } from '@/core/outsideServices';
import { useCurrentPairing, useForgetOtherUser, useProfile, useUserId } from '@/core/profile';
import { useSettings } from '@/core/settings';
import { runLater } from '@/lib/utils';

import { refreshUserSession, refreshUserState } from './initUser';
import { isSignUpUnfinished } from './unfinishedSignUp';

/**
 * Renews the session and the stored profile after the start. This happens after the first frame, because it loads
 * the large accounts library.
 */
export const UserInitializer = memo(function UserInitializer({
  children,
}: {
  children: ReactNode;
}) {
  const forgetOtherUser = useForgetOtherUser();
  const { saveSettings } = useSettings();
  const renew = async () => {
    const user = await getCurrentUser();
    // `useAuthStateMonitor` handles a session that has ended.
    if (!user?.userId) return;
    // After an expired session another user may have signed in, and closed the app before the sign-in was complete.
    await forgetOtherUser(user.userId);
    // The session can wait until Today is there. So can this code, which the session's renewal needs.
    await loadInTurn(() => import('expo-device'));
    const { profile } = await refreshUserState();
    // The onboarding completes the sign-up of new users.
    if (isSignUpUnfinished() || (profile && !profile.pairingCode))
      await saveSettings({ onboardingFinished: false });
  };
  useOnce(() => void runLater(() => void renew().catch(() => undefined), 0));
  return children;
});

/** Renews the session and the stored profile at every return to the foreground. */
export function useUserRefresh() {
  const userId = useUserId();

  const refresh = async () => {
    if (!userId) return;
    const profile = await refreshUserSession(userId);
    if (profile) await refreshServices(profile);
  };
  // Ignore failures: it is tried again when the app next returns to the foreground.
  useOnRestart(() => void refresh().catch(() => undefined));
}

/**
 * Much of the content depends on the partner. However the app learns of a new or lost one, this fetches it again. The
 * answers of a former partner are deleted first, or they would appear as those of the next one.
 */
export function useFollowCouple() {
  const { partnerUserId = '' } = useCurrentPairing();
  const refetchMounted = useRefetchMounted();
  const clearCache = useCacheClear();
  useOnChange(partnerUserId, (_, former) => {
    if (former) clearCache({ revalidate: true, isSameUser: true });
    else refetchMounted();
  });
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
