import { useEffect } from 'react';

import { loadInTurn } from '@/core/lazyParts';
import { loadSettings } from '@/core/settings';
import { useTranslation } from '@/core/texts';
import { useEffectEvent } from '@/lib/hooks';
import { useAlert } from '@/navigation/alerts';
import { useScreenNavigation } from '@/navigation/routes';
import { identityService, type Identity } from '@/services/identity';

const BURST_MS = 400;
/** The accounts library is large, so it loads after the first screen and what most users open next. */
const START_MS = 2000;

/** Asks users to sign in again when their session has ended without a sign-out. */
export function useAuthStateMonitor() {
  const t = useTranslation();
  const { error } = useAlert();
  const { goToLogin } = useScreenNavigation();

  const check = useEffectEvent((identity: Identity | null) => {
    // Read afresh, as the user may have signed out in another tab. A sign-out ends by clearing all settings.
    const { isManuallyLoggingOut, onboardingFinished } = loadSettings();
    if (identity || isManuallyLoggingOut || !onboardingFinished) return;
    goToLogin('session_expired', true);
    error(t('misc.session_expired_title'), t('misc.session_expired_message'));
  });
  useEffect(() => {
    let checkTimer: ReturnType<typeof setTimeout> | undefined;
    let stop = () => {};
    let isStopped = false;
    const follow = () => {
      if (isStopped) return;
      stop = identityService.onChange(identity => {
        // Some changes are reported several times in a row. Only the last one counts.
        clearTimeout(checkTimer);
        checkTimer = setTimeout(() => check(identity), BURST_MS);
      });
    };
    const start = setTimeout(
      () => void loadInTurn(identityService.preload).then(follow, follow),
      START_MS,
    );
    return () => {
      isStopped = true;
      clearTimeout(start);
      clearTimeout(checkTimer);
      stop();
    };
  }, []);
}
