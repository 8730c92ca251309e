import { useCallback } from 'react';

import { t, type TextKey } from '@/core/texts';
import { Colors } from '@/core/theme';

import { useAlertContext } from './AlertContext';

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
