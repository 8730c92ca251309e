import { useEffect, useState } from 'react';

import { logError } from '@/core/logging';
import { persistor, readPersistedState, store } from '@/core/store';
import { identityService } from '@/services/identity';
import { restart } from '@/services/restart';

/** The other tab writes several values in a row. This tab waits until it has been quiet for so long. */
const QUIET_MS = 1000;
/** In case the other tab is closed before its sign-in is complete. */
const MAX_WAIT_MS = 15_000;

/** Whether this tab shows the login page because the session has expired. */
const hasSessionExpired = () => window.location.search.includes('source=session_expired');

const startAgain = () =>
  void restart('Another tab changed the user').catch(error => logError(error, 'Could not restart'));

/**
 * All tabs of a browser share the stored data, including the signed-in user. When another tab changes the
 * user, this tab restarts as soon as all stored data belongs to the new user. Until then the hook returns
 * true, and no data of the former user may be shown or written.
 */
export function useHasOtherTabTakenOver() {
  const [hasTakenOver, setTakenOver] = useState(false);
  useEffect(() => {
    let quietTimer: ReturnType<typeof setTimeout> | undefined;
    let limitTimer: ReturnType<typeof setTimeout> | undefined;
    const checkUser = () => {
      clearTimeout(quietTimer);
      const signedIn = identityService.getCurrent()?.uid ?? '';
      const { userId } = store.getState().profile;
      if (signedIn === userId) {
        // The user may have signed in again in the other tab.
        const leaveLogin = () => void (hasSessionExpired() && startAgain());
        if (userId) quietTimer = setTimeout(leaveLogin, QUIET_MS);
        return;
      }
      if ((readPersistedState().profile?.userId ?? '') === signedIn)
        quietTimer = setTimeout(startAgain, QUIET_MS);
      // A tab without a user may be signing one in itself.
      if (!userId || !signedIn || limitTimer) return;
      persistor.pause();
      setTakenOver(true);
      limitTimer = setTimeout(startAgain, MAX_WAIT_MS);
    };
    window.addEventListener('storage', checkUser);
    return () => {
      window.removeEventListener('storage', checkUser);
      clearTimeout(quietTimer);
      clearTimeout(limitTimer);
    };
  }, []);
  return hasTakenOver;
}
