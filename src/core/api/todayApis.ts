import { get, path, post } from '@/core/requests';
import type { SetConversationRatingRequest } from '@contract/conversations';
import type { CheckinRequest, NpsRequest, StickerBackgroundReply } from '@contract/feedback';
import type { SummaryReply, TodayReply } from '@contract/progress';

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

export const FeedbackApi = {
  checkin: (score: number, text: string) =>
    post('/feedback/checkin', { score, text } satisfies CheckinRequest),

  rating: (body: object) => post('/feedback/rating', body),

  test: () => post('/feedback/test'),

  nps: (body: NpsRequest) => post('/feedback/nps', body),
};

export const SummaryApi = {
  get: () => get<SummaryReply>('/summary'),
};

export const TodayApi = {
  today: () => get<TodayReply>('/today'),
};

const decoded = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

export const ShareApi = {
  /** The image's address is passed percent-encoded. */
  backgroundImage: (imageUrl: string, imageSource = 'cms') =>
    get<StickerBackgroundReply>(
      path('/share/sticker-background/{imageUrl}', { imageUrl: decoded(imageUrl) }),
      { imageSource },
    ),
};
