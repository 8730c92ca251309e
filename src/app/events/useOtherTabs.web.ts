import { useEffect, useState } from 'react';

import { logError } from '@/core/logging';
import { persistor, readPersistedState, store } from '@/core/store';
import { identityService } from '@/services/identity';
import { restart } from '@/services/restart';

/** The other tab makes several writes in a row. */
const QUIET_MS = 1000;
/** In case the other tab is closed before its sign-in has come to an end. */
const LONGEST_WAIT_MS = 15_000;

const startAgain = () =>
  void restart('Another tab changed the user').catch(error => logError(error, 'Could not restart'));

/**
 * All tabs of a browser share what is stored, the identity included. When another tab changes the user, this
 * one restarts, once all that is stored belongs to the new user. Until then this returns true, and no data
 * of the former user may be shown or written.
 */
export function useOtherTabs() {
  const [isOvertaken, setOvertaken] = useState(false);
  useEffect(() => {
    let quiet: ReturnType<typeof setTimeout> | undefined;
    let limit: ReturnType<typeof setTimeout> | undefined;
    const look = () => {
      clearTimeout(quiet);
      const signedIn = identityService.getCurrent()?.uid ?? '';
      const { userId } = store.getState().profile;
      if (signedIn === userId) return;
      if ((readPersistedState().profile?.userId ?? '') === signedIn)
        quiet = setTimeout(startAgain, QUIET_MS);
      // A tab without a user may be signing one in itself.
      if (!userId || !signedIn || limit) return;
      persistor.pause();
      setOvertaken(true);
      limit = setTimeout(startAgain, LONGEST_WAIT_MS);
    };
    window.addEventListener('storage', look);
    return () => {
      window.removeEventListener('storage', look);
      clearTimeout(quiet);
      clearTimeout(limit);
    };
  }, []);
  return isOvertaken;
}
