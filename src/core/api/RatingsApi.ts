import { get, path, post } from '@/core/requests';
import type { SetConversationRatingRequest } from '@contract/conversations';

export const RatingsApi = {
  get: (conversationId: string) =>
    get(path('/conversation-ratings/{conversationId}', { conversationId })),

  set: (conversationId: string, rating: number, categories: string[] = []) =>
    post('/conversation-ratings/', {
      conversationId,
      rating,
      categories,
    } satisfies SetConversationRatingRequest),
};
