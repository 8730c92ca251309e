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

/** Copies a person's answers, except those to an earlier partner, which the present one never sees. */
export function copyAnswers(source: Couple, target: Couple, person: Person) {
  const { partnerId, profile } = person;
  for (const [key, { [profile.userId]: answer }] of Object.entries(source.answers)) {
    if (!answer || (partnerId && answer.to && answer.to !== partnerId)) continue;
    // The partner's marks aren't part of the answer.
    const { viewed, reaction, ...own } = structuredClone(answer);
    setAnswer(target, person, key, { ...target.answers[key]?.[profile.userId], ...own });
  }
}
