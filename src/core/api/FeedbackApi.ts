import { post } from '@/core/requests';
import type { CheckinRequest, NpsRequest } from '@contract/feedback';

export const FeedbackApi = {
  checkin: (score: number, text: string) =>
    post('/feedback/checkin', { score, text } satisfies CheckinRequest),

  rating: (body: object) => post('/feedback/rating', body),

  test: () => post('/feedback/test'),

  nps: (body: NpsRequest) => post('/feedback/nps', body),
};
