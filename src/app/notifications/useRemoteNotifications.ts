import { useCallback } from 'react';
import { AppState } from 'react-native';

import { useRefreshItem, type FetchedKind } from '@/content/items';
import { useAnalytics } from '@/core/analytics';
import { useBrazeNotifications, useOneSignalNotifications } from '@/core/messaging';
import { OneSignalNotification } from '@/core/notifications';
import { useProfile } from '@/core/profile';
import { useFeatures } from '@/core/toggles';
import { useAlert } from '@/navigation/alerts';
import type { PushMessage } from '@/services/pushMessaging';

import { additionalDataOf, type PushRecord, type PushNotificationData } from './pushRecord';
import { type DebugRecord, useDebugNotifications } from './useDebugNotifications';
import { useOnNotificationTapped } from './useOnNotificationTapped';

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

/**
 * Handles a remote push of either service: one that the user tapped opens its screen, one that arrives while
 * the app is in use shows a banner that does.
 */
function useOnPush(source: DebugRecord['source']) {
  const analytics = useAnalytics();
  const debug = useDebugNotifications();
  const refresh = useRefreshOnNotification();
  const open = useOnNotificationTapped();
  const { info } = useAlert();

  return useCallback(
    (push: PushRecord, isTapped: boolean, isInUse = true) => {
      debug({ source, payload: push });
      refresh(push);
      analytics.track('notification_opened', {
        source: 'push',
        app_state: isTapped ? 'background' : 'foreground',
        type: additionalDataOf(push)?.tracking || 'new_question',
      });
      const { title = '', body } = push;
      if (isTapped) open(push);
      else if (isInUse && (title || body)) info(title, body, () => open(push));
    },
    [analytics, debug, info, open, refresh, source],
  );
}

/** The item that the push refers to; undefined if there is none. */
function itemOf(push: PushNotificationData): [FetchedKind, string?] | undefined {
  const { id, type, quizId, tipId, packId, gameId } = push;
  if (id || type === OneSignalNotification.DailyQuestion) return ['question', id];
  if (quizId || type === OneSignalNotification.Quiz) return ['quiz', quizId];
  if (tipId) return ['tip', tipId];
  if (packId) return ['question_pack', packId];
  if (gameId) return ['game', gameId];
  return undefined;
}

/** Fetches the item of a push again, as a push reports a change. */
function useRefreshOnNotification() {
  const refreshItem = useRefreshItem();
  const { refreshProfile } = useProfile();
  return useCallback(
    (push: PushRecord) => {
      const data = additionalDataOf(push);
      if (!data) return;
      const item = itemOf(data);
      void (item ? refreshItem(...item) : refreshProfile());
    },
    [refreshItem, refreshProfile],
  );
}
