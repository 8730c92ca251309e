import { z } from 'zod';

import { ConversationType } from '../../../contract/contentEnums';
import type {
  PackQuestionWriteAnswer,
  QuestionPackAnswer,
  QuestionPacksAnswer,
} from '../../../contract/questions';
import { packIdOf, packIds } from '../../content/packs';
import { Refusal } from '../../http/Refusal';
import { route, routeWithBody } from '../../http/route';
import { conversationKey } from '../../state/answers';
import { AnswerText, editAnswer, Reaction, reactToAnswer, storeAnswer } from './answers';
import { packRecord } from './packRecord';

const Question = { packId: z.string(), questionId: z.string() };
const Answer = z.object({ ...Question, message: AnswerText });

function keyOf({ packId, questionId }: { packId: string; questionId: string }) {
  if (packIdOf(questionId) !== packId) throw new Refusal(404, 'The pack has no such question');
  return conversationKey(ConversationType.pack_question, questionId);
}

const done: PackQuestionWriteAnswer = { success: true };

export const questionPackRoutes = [
  route('GET', '/questionPacks/', (call): QuestionPacksAnswer => ({
    packs: packIds.flatMap(id => packRecord(call, id) ?? []),
  })),

  route('GET', '/questionPacks/today', () => ({})),

  route('GET', '/questionPacks/{id}', (call): QuestionPackAnswer => {
    const pack = packRecord(call, call.parameters.id);
    if (!pack) throw new Refusal(404, 'There is no such pack');
    return { pack };
  }),

  routeWithBody('POST', '/questionPacks/answer', Answer, (call, body) => {
    storeAnswer(call, keyOf(body), { text: body.message });
    return done;
  }),

  routeWithBody('POST', '/questionPacks/edit', Answer, (call, body) => {
    editAnswer(call, keyOf(body), body.message);
    return done;
  }),

  routeWithBody(
    'PUT',
    '/questionPacks/reaction',
    z.object({ ...Question, reaction: Reaction }),
    (call, body) => {
      reactToAnswer(call, keyOf(body), body.reaction);
      return done;
    },
  ),
];
