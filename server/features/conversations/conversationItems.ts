import { ConversationType } from '../../../contract/contentEnums';
import type {
  ConversationEntry,
  ConversationIdentity,
  ConversationItem,
} from '../../../contract/conversations';
import type { Call } from '../../http/Call';
import { oneOf, Refusal } from '../../http/checks';
import { conversationKey } from '../../state/answers';
import { exerciseRecord } from './exercises';
import { gameRecord } from './games';
import { packQuestionRecord } from './questionPacks';
import { questionRecord } from './questions';
import { quizRecord } from './quizzes';

const RECORDS: Record<ConversationType, (call: Call, id: string) => ConversationItem | undefined> =
  {
    [ConversationType.question]: questionRecord,
    [ConversationType.pack_question]: packQuestionRecord,
    [ConversationType.quiz]: quizRecord,
    [ConversationType.game]: gameRecord,
    [ConversationType.tip]: exerciseRecord,
  };

/** The conversation that a path names by its kind and id. */
export function conversationIn({ parameters }: Call<'type' | 'id'>): ConversationIdentity {
  const { data: type } = oneOf(ConversationType).safeParse(parameters.type);
  if (!type) throw new Refusal(404, 'There is no such kind of conversation');
  return { type, id: parameters.id };
}

export function conversationKeyIn(call: Call<'type' | 'id'>) {
  const { type, id } = conversationIn(call);
  return conversationKey(type, id);
}

export const conversationItem = (call: Call, { type, id }: ConversationIdentity) =>
  RECORDS[type](call, id);

/** The records of these conversations. Those that don't exist are left out. */
export const conversationEntries = (
  call: Call,
  identities: ConversationIdentity[],
): ConversationEntry[] =>
  identities.flatMap(identity => {
    const item = conversationItem(call, identity);
    return item ? [{ identity, item }] : [];
  });
