import { z } from 'zod';

import type { ViewAnswer } from '../../../contract/conversations';
import type { QuizAnswersReply, SendQuizRequest } from '../../../contract/quizzes';
import { quizIn } from '../../content/quiz';
import type { Call } from '../../http/Call';
import { Refusal } from '../../http/Refusal';
import { route, routeWithBody } from '../../http/route';
import { answersOf } from '../../state/answers';
import { storeAnswer, viewAnswer } from './answers';
import { View } from './questions';
import { quizAnswer, quizKey, quizOutcome, quizRecord } from './quizRecord';

const score = z.number().int().min(1).max(5);

const Submission: z.ZodType<SendQuizRequest> = z.object({
  quizId: z.string(),
  responses: z.array(z.object({ questionId: z.string(), score })),
});

function statementIdsOf({ language }: Call, id: string): string[] {
  const quiz = quizIn(language, id);
  if (!quiz) throw new Refusal(404, 'There is no such quiz');
  return quiz.statements.map(statement => statement.id);
}

const reply = (call: Call, id: string): QuizAnswersReply => ({
  responses: statementIdsOf(call, id).map(statementId => quizAnswer(call, id, statementId)),
  ...quizOutcome(call, id),
});

export const quizRoutes = [
  route('GET', '/conversations/quiz/{id}', call => {
    const quiz = quizRecord(call, call.parameters.id);
    if (!quiz) throw new Refusal(404, 'There is no such quiz');
    return quiz;
  }),

  routeWithBody('POST', '/quiz', Submission, (call, { quizId, responses }) => {
    const choices = Object.fromEntries(responses.map(one => [one.questionId, `${one.score}`]));
    if (!statementIdsOf(call, quizId).every(id => id in choices))
      throw new Refusal(400, 'The quiz has more statements');
    storeAnswer(call, quizKey(quizId), { choices });
    return reply(call, quizId);
  }),

  route('GET', '/quiz/summary', () => ({})),

  routeWithBody('PATCH', '/quiz/{id}', View, (call): ViewAnswer => ({
    updated: viewAnswer(call, quizKey(call.parameters.id)),
  })),

  routeWithBody('PATCH', '/quiz/{quizId}/{questionId}', z.object({ score }), (call, body) => {
    const { quizId, questionId } = call.parameters;
    const { mine } = answersOf(call, quizKey(quizId));
    if (mine?.choices?.[questionId] === undefined)
      throw new Refusal(409, 'There is no answer to edit');
    mine.choices[questionId] = `${body.score}`;
    mine.changed = [...new Set([...(mine.changed ?? []), questionId])];
    return reply(call, quizId);
  }),
];
