import { z } from 'zod';

import { ConversationType } from '../../../contract/contentEnums';
import type {
  ConversationIdentity,
  ConversationsAnswer,
  FetchConversationsRequest,
  TodaysConversationsAnswer,
} from '../../../contract/conversations';
import { questionIdOf } from '../../content/questions';
import type { Call } from '../../http/Call';
import { oneOf } from '../../http/checks';
import { pageOf } from '../../http/pageOf';
import { route, routeWithBody } from '../../http/route';
import { conversationOfKey } from '../../state/answers';
import { conversationEntries } from './conversationItems';
import { quizIdOf } from './ofTheWeek';
import { questionRecord } from './questionRecord';
import { quizRecord } from './quizRecord';

const Identities: z.ZodType<FetchConversationsRequest> = z.object({
  identities: z.array(z.object({ id: z.string(), type: oneOf(ConversationType) })),
});

/** Everything that one of the two has answered, the latest first. */
function answered({ couple }: Call): ConversationIdentity[] {
  const lastAnswer = (key: string) =>
    Math.max(...Object.values(couple.answers[key] ?? {}).map(({ at }) => at));
  return Object.keys(couple.answers)
    .sort((a, b) => lastAnswer(b) - lastAnswer(a))
    .map(conversationOfKey);
}

export const conversationRoutes = [
  route('GET', '/conversations/today', (call): TodaysConversationsAnswer => ({
    question: questionRecord(call, questionIdOf(call.day)),
    quiz: quizRecord(call, quizIdOf(call)),
  })),

  routeWithBody('POST', '/conversations', Identities, (call, { identities }) => ({
    conversations: conversationEntries(call, identities),
  })),

  route('GET', '/conversations/latest', (call): ConversationsAnswer => ({
    conversations: conversationEntries(call, pageOf(call, answered(call), 15)),
  })),
];
