import { useCallback } from 'react';

import { RecommendationsApi } from '@/core/api';
import { useApi } from '@/core/cache';
import { dataOf } from '@/core/requests';
import type { PreferenceTopic } from '@contract/preferences';

import { CONVERSATION_PREFERENCES_KEY } from '../rules';

const NONE: PreferenceTopic[] = [];

const fetchTopics = () =>
  dataOf(RecommendationsApi.getPreferenceTopics(), ({ topics }) => topics ?? NONE);

/** The topics to choose from. With `isOff` none are fetched. */
export function useConversationPreferencesApi({ isOff = false } = {}) {
  const { data, updateLocal, ...query } = useApi(
    isOff ? null : CONVERSATION_PREFERENCES_KEY,
    fetchTopics,
  );

  /** Resolves to what went wrong. */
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
