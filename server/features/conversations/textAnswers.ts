import { z } from 'zod';

import type { QuestionMessage } from '../../../contract/contentQuestions';
import type { Call } from '../../http/Call';
import { Refusal } from '../../http/Refusal';
import { answersOf, conversationOfKey, type Answers } from '../../state/answers';
import type { Answer } from '../../state/Couple';
import { tellOfChange } from '../couple/coupleChat';
import { tellOfReaction } from '../notifications/tellOfAnswer';
import { storeAnswer } from './storeAnswer';

const MAX_LENGTH = 1500;

export const AnswerText = z.string().trim().min(1).max(MAX_LENGTH);
export const Reaction = z.string().min(1).max(16);

export function editAnswer(call: Call, key: string, text: string) {
  const { mine } = answersOf(call, key);
  if (!mine) throw new Refusal(409, 'There is no answer to edit');
  storeAnswer(call, key, { text, edited: true });
}

export function reactToAnswer(call: Call, key: string, reaction: string) {
  const { mine, theirs } = answersOf(call, key);
  if (!mine || !theirs) throw new Refusal(409, 'There is no answer to react to');
  const isFirst = !theirs.reaction;
  theirs.reaction = reaction;
  tellOfChange(call, key);
  if (isFirst) tellOfReaction(call, conversationOfKey(key));
}

/** Whether there was anything to see: a partner's answer opens with one's own. */
export function viewAnswer(call: Call, key: string): boolean {
  const { mine, theirs } = answersOf(call, key);
  if (!mine || !theirs) return false;
  theirs.viewed = true;
  return true;
}

const message = ({ text = '', at, ...marks }: Answer, fromUser: boolean): QuestionMessage => ({
  text,
  fromUser,
  date: new Date(at).toISOString(),
  edited: marks.edited ?? false,
  viewed: marks.viewed ?? false,
  reaction: marks.reaction,
});

/** That the partner has answered may be known at once, what they wrote only once both have. */
const messagesOf = ({ mine, theirs }: Answers): QuestionMessage[] =>
  [
    ...(mine ? [message(mine, true)] : []),
    ...(theirs ? [message(mine ? theirs : { at: theirs.at }, false)] : []),
  ].sort((a, b) => a.date.localeCompare(b.date));

/** The fields in which questions of every kind say how far the two have come. */
export function answerFields(call: Call, key: string) {
  const answers = answersOf(call, key);
  const { mine, theirs } = answers;
  return {
    hasUserAnswer: mine !== undefined,
    hasPartnerAnswer: theirs !== undefined,
    hasNonViewedAnswer: mine !== undefined && theirs !== undefined && !theirs.viewed,
    hasUserConversationRating: key in call.me.ratings,
    messages: messagesOf(answers),
  };
}
