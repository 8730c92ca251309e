import { z } from 'zod';

import { ConversationType } from '../../contract/contentEnums';
import type { AnswerQuestionAnswer, ViewAnswer } from '../../contract/conversations';
import { questionIn } from '../content/questions';
import type { Call } from '../http/Call';
import { Refusal } from '../http/Refusal';
import { route, routeWithBody } from '../http/route';
import { answersOf, conversationKey, setAnswer } from '../state/answers';
import { finishActivity } from '../state/finishActivity';
import { questionRecord } from './questionRecord';

const MAX_LENGTH = 1500;

export const View = z.object({ viewed: z.literal(true) });

const Answer = z.object({
  questionId: z.string(),
  message: z.string().trim().min(1).max(MAX_LENGTH),
});
const Reaction = z.object({ questionId: z.string(), reaction: z.string().min(1).max(16) });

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

  routeWithBody('POST', '/questions', Answer, (call, body): AnswerQuestionAnswer => {
    const key = keyOf(call, body.questionId);
    const { mine } = answersOf(call, key);
    setAnswer(call.couple, call.me, key, { at: call.now, ...mine, text: body.message });
    finishActivity(call);
    return { success: true };
  }),

  routeWithBody('POST', '/questions/edit', Answer, (call, body) => {
    const key = keyOf(call, body.questionId);
    const { mine } = answersOf(call, key);
    if (!mine) throw new Refusal(409, 'There is no answer to edit');
    setAnswer(call.couple, call.me, key, { ...mine, text: body.message, edited: true });
  }),

  routeWithBody('PUT', '/questions/reaction', Reaction, (call, { questionId, reaction }) => {
    const { mine, theirs } = answersOf(call, keyOf(call, questionId));
    if (!mine || !theirs) throw new Refusal(409, 'There is no answer to react to');
    theirs.reaction = reaction;
  }),

  routeWithBody('PATCH', '/questions/{id}', View, (call): ViewAnswer => {
    const { mine, theirs } = answersOf(call, keyOf(call, call.parameters.id));
    if (mine && theirs) theirs.viewed = true;
    return { updated: mine !== undefined && theirs !== undefined };
  }),
];
