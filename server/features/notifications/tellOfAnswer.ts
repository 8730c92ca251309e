import { ConversationType, NotificationType } from '../../../contract/contentEnums';
import type { ConversationIdentity } from '../../../contract/conversations';
import type { Call } from '../../http/Call';
import { answersOf, conversationKey } from '../../state/answers';
import { meterScore } from '../../state/streaks';
import { tellApp } from './tellApp';
import { tellPartner } from './tellPartner';

export const ANSWERED = {
  [ConversationType.question]: NotificationType.QuestionAnswered,
  [ConversationType.pack_question]: NotificationType.PackQuestionAnswered,
  [ConversationType.quiz]: NotificationType.QuizAnswered,
  [ConversationType.game]: NotificationType.CoupleGameAnswered,
  [ConversationType.tip]: NotificationType.TipAnswered,
};

/** Tells of the user's first answer to a conversation; call it once that is set. */
export function tellOfAnswer(call: Call, about: ConversationIdentity) {
  const { mine, theirs } = answersOf(call, conversationKey(about.type, about.id));
  const isGameOver = about.type === ConversationType.game && mine && theirs;
  const type = isGameOver ? NotificationType.CoupleGameCompleted : ANSWERED[about.type];
  tellPartner(call, { type, about });
  if (about.type !== ConversationType.pack_question)
    tellApp(call, 'connectionMeterIncreased', { score: meterScore(call.me, call.day) });
}

export function tellOfReaction(call: Call, about: ConversationIdentity) {
  const { QuestionReacted, PackQuestionReacted } = NotificationType;
  const isOfPack = about.type === ConversationType.pack_question;
  tellPartner(call, { type: isOfPack ? PackQuestionReacted : QuestionReacted, about });
}
