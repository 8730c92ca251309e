import { useState } from 'react';

import { useAnalytics } from '@/core/analytics';
import { useOnChange } from '@/core/hooks';
import { logWarn } from '@/core/logging';
import { usePairingStatus } from '@/features/pairing';

/** Whether it could not be found out if the user has a partner; once so, it stays so. */
export function usePairingFailure() {
  const analytics = useAnalytics();
  const { error, status } = usePairingStatus();
  const failure = status ? undefined : error;
  const [hasFailed, setFailed] = useState(false);
  if (failure && !hasFailed) setFailed(true);

  useOnChange(
    failure,
    () => {
      logWarn('[Onboarding] failed to load pairing status');
      analytics.track('error_shown', { source: 'pairing' });
    },
    true,
  );
  return hasFailed;
}
