import type { ConversationType } from '../../contract/contentEnums';
import type { ConversationIdentity } from '../../contract/conversations';
import type { Call } from '../http/Call';
import type { Answer, Couple } from './Couple';
import type { Person } from './Person';

export const conversationKey = (type: ConversationType, id: string) => `${type}:${id}`;

export function conversationOfKey(key: string): ConversationIdentity {
  const [type, id = ''] = key.split(':');
  return { type: type as ConversationType, id };
}

/** Creates the record where neither partner has answered yet. */
const answersTo = ({ answers }: Couple, key: string) => (answers[key] ??= {});

export interface Answers {
  mine?: Answer;
  theirs?: Answer;
}

export function answersOf({ me, partner, couple }: Call, key: string): Answers {
  const answers = couple.answers[key] ?? {};
  return { mine: answers[me.profile.userId], theirs: partner && answers[partner.profile.userId] };
}

/** Stores a person's one answer to a conversation, in place of an earlier one. */
export function setAnswer(couple: Couple, { profile }: Person, key: string, answer: Answer) {
  answersTo(couple, key)[profile.userId] = answer;
}
