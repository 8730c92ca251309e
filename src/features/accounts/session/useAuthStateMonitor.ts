import { useEffect } from 'react';
import { useSettings } from '@/core/settings';
import { useTranslation } from '@/core/texts';
import { useAlert } from '@/navigation/alerts';
import { useScreenNavigation } from '@/navigation/routes';
import { identityService, type Identity } from '@/services/identity';
import { useEffectEvent } from '@/lib/hooks';

const BURST_MS = 400;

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
    // Some reports come in bursts, of which only the last one counts.
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stop = identityService.onChange(identity => {
      clearTimeout(timer);
      timer = setTimeout(() => check(identity), BURST_MS);
    });
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, []);
}
