import { get, put } from '@/core/requests';
import type { PreferencesAnswer, SetPreferencesRequest } from '@contract/preferences';

const PATH = '/conversations/recommendations/preferences';

/** The topics on which the user wants conversations to be recommended. */
export const RecommendationsApi = {
  getPreferenceTopics: () => get<PreferencesAnswer>(PATH),

  setPreferenceTopics: (preferenceTopicIds: string[]) =>
    put(PATH, { preferenceTopicIds } satisfies SetPreferencesRequest),
};
