import { z } from 'zod';

import { ConversationType, NotificationType } from '../../../contract/contentEnums';
import type { AnswerExerciseRequest, ExerciseRequest } from '../../../contract/exercises';
import type { AuthorAnswer } from '../../../contract/explore';
import type { Call } from '../../http/Call';
import { Refusal } from '../../http/Refusal';
import { route, routeWithBody } from '../../http/route';
import { answersOf } from '../../state/answers';
import { tellPartner } from '../notifications/tellPartner';
import { storeAnswer } from './answers';
import { ANSWER, authorRecord, exerciseKey, exerciseRecord } from './exerciseRecord';

const Exercise: z.ZodType<ExerciseRequest> = z.object({ exerciseId: z.string() });
const Answer: z.ZodType<AnswerExerciseRequest> = z.object({ optionId: z.string() });

const exercise = (id: string) => ({ type: ConversationType.tip, id });

function findExercise(call: Call, id: string) {
  const exercise = exerciseRecord(call, id);
  if (!exercise) throw new Refusal(404, 'There is no such exercise');
  return exercise;
}

const answer = (call: Call<'id'>, { optionId }: AnswerExerciseRequest) => {
  const { id, partnerExercise } = findExercise(call, call.parameters.id);
  if (!partnerExercise?.options.some(option => option.id === optionId))
    throw new Refusal(400, 'The exercise has no such option');
  const key = exerciseKey(id);
  const { mine } = answersOf(call, key);
  const edited = mine && (mine.edited || mine.choices?.[ANSWER] !== optionId);
  storeAnswer(call, key, { choices: { [ANSWER]: optionId }, edited });
};

export const exerciseRoutes = [
  // Nothing in the app uses what these answer.
  route('GET', '/tips', () => ({})),
  route('GET', '/tips/recommended', () => ({})),
  route('GET', '/tips/today', () => ({})),
  route('GET', '/tips/{id}/status', call => findExercise(call, call.parameters.id).status),

  route('GET', '/tips/{id}', call => findExercise(call, call.parameters.id)),

  routeWithBody('POST', '/tips/seen/', Exercise, (call, { exerciseId }) => {
    const { id, completed } = findExercise(call, exerciseId);
    call.me.exercises[id] = { seen: true, completed };
    const { theirs } = answersOf(call, exerciseKey(id));
    if (theirs) theirs.viewed = true;
  }),

  routeWithBody('POST', '/tips/complete/', Exercise, (call, { exerciseId }) => {
    call.me.exercises[findExercise(call, exerciseId).id] = { seen: true, completed: true };
  }),

  routeWithBody('POST', '/tips/suggest/', Exercise, (call, { exerciseId }) => {
    const { id } = findExercise(call, exerciseId);
    if (call.couple.suggestions[id]) return;
    call.couple.suggestions[id] = { by: call.me.profile.userId };
    tellPartner(call, { type: NotificationType.TipSuggested, about: exercise(id) });
  }),

  routeWithBody('POST', '/tips/thank/', Exercise, (call, { exerciseId }) => {
    const suggestion = call.couple.suggestions[exerciseId];
    if (!suggestion || suggestion.by === call.me.profile.userId)
      throw new Refusal(409, 'There is no suggestion to give thanks for');
    if (suggestion.thanked) return;
    suggestion.thanked = true;
    tellPartner(call, { type: NotificationType.TipSuggestionThanked, about: exercise(exerciseId) });
  }),

  routeWithBody('PUT', '/tips/{id}/answer', Answer, answer),
  routeWithBody('PATCH', '/tips/{id}/answer', Answer, answer),

  route('GET', '/author/{id}', (call): AuthorAnswer => {
    const author = authorRecord(call, call.parameters.id);
    if (!author) throw new Refusal(404, 'There is no such author');
    return { author };
  }),
];
