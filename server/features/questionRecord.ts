import { ConversationType } from '../../contract/contentEnums';
import type { QuestionMessage, QuestionRecord } from '../../contract/contentQuestions';
import { questionIdOf, questionIn } from '../content/questions';
import type { Call } from '../http/Call';
import { contentImage } from '../pictures/contentImage';
import { answersOf, conversationKey, type Answers } from '../state/answers';
import type { Answer } from '../state/Couple';

const message = ({ text, at, ...marks }: Answer, fromUser: boolean): QuestionMessage => ({
  text,
  fromUser,
  date: new Date(at).toISOString(),
  edited: marks.edited ?? false,
  viewed: marks.viewed ?? false,
  reaction: marks.reaction,
});

/** That the partner has answered may be known at once, what they wrote only once both have. */
export const messagesOf = ({ mine, theirs }: Answers): QuestionMessage[] =>
  [
    ...(mine ? [message(mine, true)] : []),
    ...(theirs ? [message(mine ? theirs : { text: '', at: theirs.at }, false)] : []),
  ].sort((a, b) => a.date.localeCompare(b.date));

export function questionRecord(call: Call, id: string): QuestionRecord | undefined {
  const question = questionIn(call.language, id);
  if (!question) return undefined;
  const { area, ...texts } = question;
  const key = conversationKey(ConversationType.question, id);
  const answers = answersOf(call, key);
  const { mine, theirs } = answers;
  return {
    ...texts,
    image: contentImage(call, area.picture),
    topics: [{ id: area.id, name: area.name, invariantName: area.invariantName }],
    current: id === questionIdOf(call.day),
    isD0: id === questionIdOf(call.me.profile.created.slice(0, 10)),
    hasUserAnswer: mine !== undefined,
    hasPartnerAnswer: theirs !== undefined,
    hasNonViewedAnswer: mine !== undefined && theirs !== undefined && !theirs.viewed,
    hasUserConversationRating: key in call.me.ratings,
    bookmarked: false,
    messages: messagesOf(answers),
  };
}
