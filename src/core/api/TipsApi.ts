import { get, patch, path, post, put } from '@/core/requests';
import type { ExerciseRecord } from '@contract/content';
import type { AnswerExerciseRequest, ExerciseRequest } from '@contract/exercises';

const told = (action: 'seen' | 'complete' | 'suggest' | 'thank') => (exerciseId: string) =>
  post(`/tips/${action}/`, { exerciseId } satisfies ExerciseRequest);

export const TipsApi = {
  get: (id: string) => get<ExerciseRecord>(path('/tips/{id}', { id })),

  seen: told('seen'),
  complete: told('complete'),
  suggest: told('suggest'),
  thank: told('thank'),

  answer: (id: string, optionId: string) =>
    put(path('/tips/{id}/answer', { id }), { optionId } satisfies AnswerExerciseRequest),

  editAnswer: (id: string, optionId: string) =>
    patch(path('/tips/{id}/answer', { id }), { optionId } satisfies AnswerExerciseRequest),

  allTips: () => get('/tips'),
  recommended: () => get('/tips/recommended'),
  today: () => get('/tips/today'),
  status: (id: string) => get(path('/tips/{id}/status', { id })),
};
