import { useCallback } from 'react';

import { FirebaseErrors, type AuthFailure } from '@/core/identity';
import { logInfo } from '@/core/logging';
import { useShowErrorAlert } from '@/navigation/alerts';

interface Alerts {
  /** The alert for each code that has one of its own. */
  alerts: Partial<Record<string, () => void>>;
  otherwise: () => void;
  /** The caller's name for itself. */
  source: string;
  /** What is logged when there is no code. */
  missing: string;
}

/** Tells the user why they aren't signed in. That the service can't be reached is no fault of theirs. */
export function useFailureAlert({ alerts, otherwise, source, missing }: Alerts) {
  const showErrorAlert = useShowErrorAlert();
  return useCallback(
    (failure: AuthFailure) => {
      const { error } = failure;
      if (!error) logInfo(missing, failure);
      if (!error || error === FirebaseErrors.NetworkError) showErrorAlert({ source, error });
      else (alerts[error] ?? otherwise)();
    },
    [alerts, otherwise, source, missing, showErrorAlert],
  );
}
