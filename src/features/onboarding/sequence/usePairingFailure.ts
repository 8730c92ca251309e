import { useAnalytics } from '@/core/analytics';
import { useOnChange } from '@/core/hooks';
import { logWarn } from '@/core/logging';
import { usePairingStatus } from '@/features/pairing';

/**
 * Goes on without the pairing when it can't be found out whether the user has a partner. That is asked
 * once the page is due: until then a gap in the network may be over.
 */
export function usePairingFailure(isDue: boolean, goOn: () => void) {
  const analytics = useAnalytics();
  const { error, status } = usePairingStatus({ isOff: !isDue });
  const failure = status ? undefined : error;
  useOnChange(
    failure,
    () => {
      if (!failure) return;
      logWarn('[Onboarding] failed to load pairing status');
      analytics.track('error_shown', { source: 'pairing' });
      goOn();
    },
    true,
  );
}
