import { get, path, put } from '@/core/requests';
import type { AuthorAnswer, CollectionAnswer } from '@contract/explore';
import type { PreferencesAnswer, SetPreferencesRequest } from '@contract/preferences';

const PATH = '/conversations/recommendations/preferences';

/** The topics on which the user wants conversations to be recommended. */
export const RecommendationsApi = {
  getPreferenceTopics: () => get<PreferencesAnswer>(PATH),

  setPreferenceTopics: (preferenceTopicIds: string[]) =>
    put(PATH, { preferenceTopicIds } satisfies SetPreferencesRequest),
};

export const TopicsApi = {
  all: () => get('/topics/'),

  get: (id: string) => get(path('/topics/{id}', { id })),
};

export const CollectionApi = {
  collection: (id: string) => get<CollectionAnswer>(path('/collections/{id}', { id })),

  /** May hold fewer items than the collection's total. */
  preview: (id: string) => get<CollectionAnswer>(path('/collections/{id}/preview', { id })),
};

export const AuthorsApi = {
  get: (id: string) => get<AuthorAnswer>(path('/author/{id}', { id })),
};
