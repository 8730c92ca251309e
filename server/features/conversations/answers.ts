import { z } from 'zod';

import { ConversationType } from '../../../contract/contentEnums';
import type { QuestionMessage } from '../../../contract/questions';
import { challengeItem } from '../../content/challenge';
import type { ContentKind } from '../../content/library';
import type { Call } from '../../http/Call';
import { Refusal } from '../../http/checks';
import { answersOf, conversationOfKey, setAnswer, type Answers } from '../../state/answers';
import { setProgress } from '../../state/challengeProgress';
import type { Answer } from '../../state/Couple';
import { sendChangeMessage } from '../couple/coupleChat';
import { notifyOfAnswer, notifyOfReaction } from '../notifications/notifyPartner';

/** An answer counts as an activity once; sent again, it replaces the first. */
export function storeAnswer(call: Call, key: string, answer: Partial<Answer>) {
  const { mine } = answersOf(call, key);
  const to = call.me.partnerId ?? mine?.to;
  setAnswer(call.couple, call.me, key, { at: call.now, ...mine, ...answer, to });
  sendChangeMessage(call, key);
  if (mine) return;
  const about = conversationOfKey(key);
  finishActivity(call, about.type);
  notifyOfAnswer(call, about);
}

const MAX_LENGTH = 1500;

export const AnswerText = z.string().min(1).max(MAX_LENGTH);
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
  sendChangeMessage(call, key);
  if (isFirst) notifyOfReaction(call, conversationOfKey(key));
}

/**
 * Marks the partner's answer as seen. False if there is none, or if it is hidden
 * because the user hasn't answered yet.
 */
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

/** The user may see at once that the partner has answered, but their text only once both have. */
const messagesOf = ({ mine, theirs }: Answers): QuestionMessage[] =>
  [
    ...(mine ? [message(mine, true)] : []),
    ...(theirs ? [message(mine ? theirs : { at: theirs.at }, false)] : []),
  ].sort((a, b) => a.date.localeCompare(b.date));

/** The fields about both partners' answers that every kind of question has. */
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

const KINDS: Record<ConversationType, ContentKind> = {
  [ConversationType.question]: 'questions',
  [ConversationType.pack_question]: 'packs',
  [ConversationType.quiz]: 'quizzes',
  [ConversationType.game]: 'games',
  [ConversationType.tip]: 'exercises',
};

function countsFor(challengeId: string, type: ConversationType): boolean {
  const kinds = challengeItem(challengeId)?.contentTypes ?? [];
  return kinds.length === 0 || kinds.includes(KINDS[type]);
}

/** Counts a finished activity for streak, meter and challenges. Call it once for each. */
export function finishActivity({ service, me, day }: Call, type: ConversationType) {
  me.activeDays[day] = true;
  delete me.simulatedMeter;
  for (const [id, { finished, left }] of Object.entries(me.challenges))
    if (id.endsWith(day.slice(0, 7)) && !left && countsFor(id, type))
      setProgress(service.state, me, id, { finished: finished + 1 });
}
