import { useCallback } from 'react';

import { ConversationsApi, RecommendationsApi } from '@/core/api';
import { useApi } from '@/core/cache';
import { logError } from '@/core/logging';
import { useSubscribeToRealtimeNotification } from '@/core/realtime';
import { dataOf } from '@/core/requests';
import {
  ConversationRecommendationState as State,
  type ConversationRecommendation,
} from '@contract/content';
import type { PreferenceTopic } from '@contract/preferences';

import { isValidRecommendation, CONVERSATION_PREFERENCES_KEY } from './rules';
import { useEditTodayRecommendation, useGetCachedTodayRecommendation } from './today';

interface Change {
  state: string;
  conversationId: string;
}

/** The new state of the cached recommendation; undefined if another one has to be fetched. */
function afterChange(
  recommendation: ConversationRecommendation,
  { state, conversationId }: Change,
): ConversationRecommendation | undefined {
  const { userId, conversation } = recommendation;
  if (state === State.Invalid) {
    const isMeant = conversation?.identity.id === conversationId;
    return isMeant && isValidRecommendation(recommendation)
      ? { ...recommendation, state }
      : recommendation;
  }
  if (
    state === State.Drained ||
    state === State.ConversationPreferencesNotSet ||
    state === State.Error
  )
    return { userId, state };
  return undefined;
}

/** Keeps the recommendation in the Today feed up to date. */
export function useSubscribeToRecommendationChanged() {
  const getRecommendation = useGetCachedTodayRecommendation();
  const editRecommendation = useEditTodayRecommendation();

  const onChange = useCallback(
    async (change: Change) => {
      const recommendation = getRecommendation();
      if (!recommendation) return;
      const changed = afterChange(recommendation, change);
      if (changed) return void editRecommendation(() => changed);

      const { data, error } = await ConversationsApi.getRecommendation();
      if (error) logError(error, 'error fetching user recommendation');
      if (data) void editRecommendation(() => data);
      else if (error) void editRecommendation(({ userId }) => ({ userId, state: State.Error }));
    },
    [getRecommendation, editRecommendation],
  );
  useSubscribeToRealtimeNotification('conversationRecommendationChanged', onChange);
}

const NONE: PreferenceTopic[] = [];

const fetchTopics = () =>
  dataOf(RecommendationsApi.getPreferenceTopics(), ({ topics }) => topics ?? NONE);

/** The topics to choose from. With `isOff` none are fetched. */
export function useConversationPreferencesApi({ isOff = false } = {}) {
  const { data, updateLocal, ...query } = useApi(
    isOff ? null : CONVERSATION_PREFERENCES_KEY,
    fetchTopics,
  );

  /** Resolves to the error, if there was one. */
  const saveTopics = useCallback(
    async (ids: string[]) => {
      const { error } = await RecommendationsApi.setPreferenceTopics([...ids].sort());
      if (error) return error;
      const topics = data ?? NONE;
      await updateLocal(topics.map(topic => ({ ...topic, isSelected: ids.includes(topic.id) })));
      return undefined;
    },
    [data, updateLocal],
  );
  return { ...query, data, saveTopics };
}
