import { z } from 'zod';

import { FeedbackReason } from '../../../contract/contentEnums';
import type { RateConversationRequest } from '../../../contract/conversations';
import { oneOf } from '../../http/checks';
import { Refusal } from '../../http/Refusal';
import { route, routeWithBody } from '../../http/route';
import { conversationKeyIn } from './conversationItems';

const PATH = '/conversations/{type}/{id}/ratings/bringsUsTogether';

const Reason = oneOf(FeedbackReason);
const Rating: z.ZodType<RateConversationRequest> = z.object({
  bringsUsTogether: z.boolean(),
  feedback: z.array(z.union([Reason, z.object({ tr: z.string(), value: Reason })])),
});

export const conversationRatingRoutes = [
  route('HEAD', PATH, call => {
    if (!(conversationKeyIn(call) in call.me.ratings)) throw new Refusal(404, 'Not rated yet');
  }),

  routeWithBody('PUT', PATH, Rating, (call, { bringsUsTogether }) => {
    call.me.ratings[conversationKeyIn(call)] = bringsUsTogether;
  }),
];
