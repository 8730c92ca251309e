import { useRef, useState } from 'react';

import { logError } from '@/core/logging';
import { customerMessages } from '@/core/messaging';
import { usePushNotificationPermissions } from '@/core/notifications';
import { useFeatures } from '@/core/toggles';

/** Asks once, and moves on whatever comes of it: nobody is held up by a question. */
export function useAskPermission(next: () => void) {
  const { hasBrazeSdk } = useFeatures();
  const { requestPermissions } = usePushNotificationPermissions();
  const hasAsked = useRef(false);
  const [isRequesting, setRequesting] = useState(false);

  const ask = async () => {
    if (hasAsked.current) return;
    hasAsked.current = true;
    // The page is left afterwards, so that it never becomes false again.
    setRequesting(true);
    try {
      const isGranted = await requestPermissions('onboarding');
      if (isGranted && hasBrazeSdk) customerMessages.setPushNotificationStatus('optedin');
    } catch (error) {
      logError(error, 'Could not ask for notifications');
    }
    next();
  };

  return { isRequesting, ask };
}
