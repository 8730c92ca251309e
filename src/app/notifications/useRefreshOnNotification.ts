import { useCallback } from 'react';

import { useRefreshItem, type FetchedKind } from '@/content/copies';
import { OneSignalNotification } from '@/core/notifications';
import { useProfile } from '@/core/profile';

import { additionalDataOf, type PushNotificationData, type PushRecord } from './pushRecord';

/** The item of the push; undefined where it names none. */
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
export function useRefreshOnNotification() {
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
