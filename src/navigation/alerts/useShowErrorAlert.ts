import { useCallback } from 'react';

import { useAnalytics } from '@/core/analytics';
import { logError } from '@/core/logging';
import { t } from '@/core/texts';
import { isConnected } from '@/services/network';

import { useAlert } from './AlertContext';

interface Options {
  /** The kind of failure, for the event and the log. */
  type?: string;
  /** The caller's name for itself. */
  source?: string;
  error?: unknown;
  message?: string;
  subtitle?: string;
  errorCode?: unknown;
}

/** Tells the user that something they did has failed, or that they are offline, and reports it. */
export function useShowErrorAlert() {
  const analytics = useAnalytics();
  const alert = useAlert();
  return useCallback(
    ({ type = 'user_action', source, error, message, subtitle, errorCode }: Options) => {
      analytics.track('error_shown', { type, source, error, errorCode });
      if (isConnected()) alert.error(message ?? t('misc.error_page_load_title'), subtitle);
      else alert.error(t('misc.offline_title'), t('misc.offline_body'));
      logError(error || [type, message].filter(Boolean).join('-'), `Error shown in ${source}`);
    },
    [alert, analytics],
  );
}
