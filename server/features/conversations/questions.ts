import { z } from 'zod';

import { ConversationType } from '../../../contract/contentEnums';
import type { AnswerQuestionReply, ViewReply } from '../../../contract/conversations';
import type { QuestionRecord } from '../../../contract/questions';
import { topicOf } from '../../content/areas';
import { packIdOf } from '../../content/packs';
import { questionIdOf, questionIn } from '../../content/questions';
import type { Call } from '../../http/Call';
import { Refusal } from '../../http/checks';
import { route, routeWithBody } from '../../http/route';
import { contentImage } from '../../pictures/servePicture';
import { conversationKey } from '../../state/answers';
import { isBookmarked } from '../../state/bookmarks';
import { dayOf } from '../../state/Person';
import { countUnread } from '../couple/coupleChat';
import {
  answerFields,
  AnswerText,
  editAnswer,
  Reaction,
  reactToAnswer,
  storeAnswer,
  viewAnswer,
} from './answers';

export function questionRecord(call: Call, id: string): QuestionRecord | undefined {
  const question = questionIn(call.language, id);
  if (!question) return undefined;
  const { area, ...texts } = question;
  return {
    ...texts,
    image: contentImage(call, area.picture),
    topics: [topicOf(area)],
    current: id === questionIdOf(call.day),
    isD0: id === questionIdOf(dayOf(call.me, Date.parse(call.me.profile.created))),
    bookmarked: isBookmarked(call.me, 'question', id),
    ...answerFields(call, conversationKey(ConversationType.question, id)),
    unreadCount: countUnread(call, { type: ConversationType.question, id }),
  };
}

export const View = z.object({ viewed: z.literal(true) });

const Answer = z.object({ questionId: z.string(), message: AnswerText });

function keyOf({ language }: Call, id: string) {
  if (!questionIn(language, id)) throw new Refusal(404, 'There is no such question');
  return conversationKey(ConversationType.question, id);
}

export const questionRoutes = [
  route('GET', '/conversations/question/{id}', call => {
    const question = questionRecord(call, call.parameters.id);
    if (!question) throw new Refusal(404, 'There is no such question');
    return question;
  }),

  routeWithBody(
    'POST',
    '/questions',
    Answer,
    (call, { questionId, message }): AnswerQuestionReply => {
      storeAnswer(call, keyOf(call, questionId), { text: message });
      return { success: true };
    },
  ),

  routeWithBody('POST', '/questions/edit', Answer, (call, { questionId, message }) =>
    editAnswer(call, keyOf(call, questionId), message),
  ),

  routeWithBody(
    'PUT',
    '/questions/reaction',
    z.object({ questionId: z.string(), reaction: Reaction }),
    (call, { questionId, reaction }) => reactToAnswer(call, keyOf(call, questionId), reaction),
  ),

  /** Serves the questions of packs as well. */
  routeWithBody('PATCH', '/questions/{id}', View, (call): ViewReply => {
    const { id } = call.parameters;
    const key = packIdOf(id)
      ? conversationKey(ConversationType.pack_question, id)
      : keyOf(call, id);
    return { updated: viewAnswer(call, key) };
  }),
];
