import { useCallback } from 'react';

import { cacheKeys } from '@/content/cacheKeys';
import { useApiMutate } from '@/core/cache';
import { OneSignalNotification } from '@/core/notifications';
import { useProfile } from '@/core/profile';

import { additionalDataOf, type PushNotificationData, type PushRecord } from './pushRecord';

/** The cached answers that hold what the push names; nothing when that is the profile. */
function staleKeys(push: PushNotificationData) {
  const { id, type, quizId, tipId, packId, gameId } = push;
  if (id || type === OneSignalNotification.DailyQuestion) {
    return id ? [cacheKeys.question(id), cacheKeys.today] : [];
  }
  if (quizId || type === OneSignalNotification.Quiz) {
    return quizId ? [cacheKeys.quiz(quizId), cacheKeys.today] : [];
  }
  if (tipId) return [cacheKeys.exercise(tipId)];
  if (packId) return [cacheKeys.questionPack(packId)];
  if (gameId) return [cacheKeys.coupleGame(gameId)];
  return undefined;
}

/** Fetches what a push names again, as it tells of a change. */
export function useRefreshOnNotification() {
  const mutate = useApiMutate();
  const { refreshProfile } = useProfile();
  return useCallback(
    (push: PushRecord) => {
      const data = additionalDataOf(push);
      if (!data) return;
      const keys = staleKeys(data);
      if (keys) keys.forEach(key => void mutate(key));
      else void refreshProfile();
    },
    [mutate, refreshProfile],
  );
}
