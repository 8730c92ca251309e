import { z } from 'zod';

import { ConversationType, FeedbackReason } from '../../contract/contentEnums';
import type { RateConversationRequest } from '../../contract/conversations';
import type { Call } from '../http/Call';
import { oneOf } from '../http/checks';
import { Refusal } from '../http/Refusal';
import { route, routeWithBody } from '../http/route';
import { conversationKey } from '../state/answers';

const PATH = '/conversations/{type}/{id}/ratings/bringsUsTogether';

const Reason = oneOf(FeedbackReason);
const Rating: z.ZodType<RateConversationRequest> = z.object({
  bringsUsTogether: z.boolean(),
  feedback: z.array(z.union([Reason, z.object({ tr: z.string(), value: Reason })])),
});

function keyOf({ parameters: { type, id } }: Call<'type' | 'id'>) {
  const { data } = oneOf(ConversationType).safeParse(type);
  if (!data) throw new Refusal(404, 'There is no such kind of conversation');
  return conversationKey(data, id);
}

export const conversationRatingRoutes = [
  route('HEAD', PATH, call => {
    if (!(keyOf(call) in call.me.ratings)) throw new Refusal(404, 'Not rated yet');
  }),

  routeWithBody('PUT', PATH, Rating, (call, { bringsUsTogether }) => {
    call.me.ratings[keyOf(call)] = bringsUsTogether;
  }),
];
