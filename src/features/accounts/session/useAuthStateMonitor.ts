import { useEffect } from 'react';

import { useSettings } from '@/core/settings';
import { useTranslation } from '@/core/texts';
import { useEffectEvent } from '@/lib/hooks';
import { useAlert } from '@/navigation/alerts';
import { useScreenNavigation } from '@/navigation/routes';
import { identityService, type Identity } from '@/services/identity';

const BURST_MS = 400;
/** The first screen goes first: the library that knows is large. */
const START_MS = 1000;

/** Asks users to sign in again whose session ended without them wanting it. */
export function useAuthStateMonitor() {
  const t = useTranslation();
  const { settings } = useSettings();
  const { error } = useAlert();
  const { goToLogin } = useScreenNavigation();

  const check = useEffectEvent((identity: Identity | null) => {
    if (identity || settings.isManuallyLoggingOut) return;
    goToLogin('session_expired', true);
    error(t('misc.session_expired_title'), t('misc.session_expired_message'));
  });
  useEffect(() => {
    let checkTimer: ReturnType<typeof setTimeout> | undefined;
    let stop = () => {};
    const start = setTimeout(() => {
      stop = identityService.onChange(identity => {
        // Some reports come in bursts, of which only the last one counts.
        clearTimeout(checkTimer);
        checkTimer = setTimeout(() => check(identity), BURST_MS);
      });
    }, START_MS);
    return () => {
      clearTimeout(start);
      clearTimeout(checkTimer);
      stop();
    };
  }, []);
}
