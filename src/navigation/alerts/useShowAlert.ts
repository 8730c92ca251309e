import { useCallback } from 'react';

import { useAnalytics } from '@/core/analytics';
import { logError } from '@/core/logging';
import { t, type TextKey } from '@/core/texts';
import { Colors } from '@/core/theme';
import { isConnected } from '@/services/network';

import { useAlertContext, useAlert } from './AlertProvider';

interface Options {
  message?: string;
  messageTr?: TextKey;
  error?: boolean;
}

const DANGER = { background: Colors.highlight, textColor: Colors.black };
const INFO = { background: Colors.primaryColor, textColor: Colors.light };

/** Shows one plain line at the top of the screen. */
export function useShowAlert() {
  const { message: show } = useAlertContext();
  return useCallback(
    ({ message = '', messageTr, error }: Options) =>
      show({
        title: messageTr ? t(messageTr) : message,
        ...(error ? DANGER : INFO),
        duration: 1850,
      }),
    [show],
  );
}

interface ErrorOptions {
  /** The kind of failure, for the event and the log. */
  type?: string;
  /** The caller's name. */
  source?: string;
  error?: unknown;
  message?: string;
  subtitle?: string;
  errorCode?: unknown;
}

/** Shows an alert about a failed action or, if the device is offline, about that. Also tracks and logs it. */
export function useShowErrorAlert() {
  const analytics = useAnalytics();
  const alert = useAlert();
  return useCallback(
    ({ type = 'user_action', source, error, message, subtitle, errorCode }: ErrorOptions) => {
      analytics.track('error_shown', { type, source, error, errorCode });
      if (isConnected()) alert.error(message ?? t('misc.error_page_load_title'), subtitle);
      else alert.error(t('misc.offline_title'), t('misc.offline_body'));
      logError(error || [type, message].filter(Boolean).join('-'), `Error shown in ${source}`);
    },
    [alert, analytics],
  );
}
