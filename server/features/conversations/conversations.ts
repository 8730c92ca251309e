import { z } from 'zod';

import { ConversationType, FeedbackReason } from '../../../contract/contentEnums';
import type {
  ConversationIdentity,
  ConversationsReply,
  FetchConversationsRequest,
  TodaysConversationsReply,
  RateConversationRequest,
} from '../../../contract/conversations';
import { questionIdOf } from '../../content/questions';
import { type Call, pageOf } from '../../http/Call';
import { oneOf, Refusal } from '../../http/checks';
import { route, routeWithBody } from '../../http/route';
import { conversationOfKey } from '../../state/answers';
import { conversationEntries, conversationKeyIn } from './conversationItems';
import { quizIdOf } from './ofTheWeek';
import { questionRecord } from './questions';
import { quizRecord } from './quizzes';

const Identities: z.ZodType<FetchConversationsRequest> = z.object({
  identities: z.array(z.object({ id: z.string(), type: oneOf(ConversationType) })),
});

/** Every conversation that either partner has answered, the latest first. */
function answered({ couple }: Call): ConversationIdentity[] {
  const lastAnswer = (key: string) =>
    Math.max(...Object.values(couple.answers[key] ?? {}).map(({ at }) => at));
  return Object.keys(couple.answers)
    .sort((a, b) => lastAnswer(b) - lastAnswer(a))
    .map(conversationOfKey);
}

export const conversationRoutes = [
  route('GET', '/conversations/today', (call): TodaysConversationsReply => ({
    question: questionRecord(call, questionIdOf(call.day)),
    quiz: quizRecord(call, quizIdOf(call)),
  })),

  routeWithBody('POST', '/conversations', Identities, (call, { identities }) => ({
    conversations: conversationEntries(call, identities),
  })),

  route('GET', '/conversations/latest', (call): ConversationsReply => ({
    conversations: conversationEntries(call, pageOf(call, answered(call), 15)),
  })),
];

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
