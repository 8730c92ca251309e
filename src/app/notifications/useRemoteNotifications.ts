import { useCallback } from 'react';
import { AppState } from 'react-native';

import { useBrazeNotifications, useOneSignalNotifications } from '@/core/messaging';
import { useFeatures } from '@/core/toggles';
import type { PushMessage } from '@/services/pushMessaging';

import { useOnPush } from './useOnPush';

/** Subscribes to the pushes of both messaging services. */
export function useRemoteNotifications() {
  const { hasOneSignalSdk } = useFeatures();
  const onOneSignalNotification = useOnPush('onesignal');
  const onBrazeNotification = useOnPush('braze');

  const onPush = useCallback(
    (push: PushMessage, isTapped: boolean) => {
      if (hasOneSignalSdk) onOneSignalNotification(push, isTapped);
    },
    [hasOneSignalSdk, onOneSignalNotification],
  );
  useOneSignalNotifications(onPush);
  useBrazeNotifications((push, isTapped) =>
    onBrazeNotification(push, isTapped, AppState.currentState === 'active'),
  );
}
