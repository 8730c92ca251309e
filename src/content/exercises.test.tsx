import { act, renderHook, waitFor } from '@testing-library/react-native';

import { TipsApi } from '@/core/api';
import type { ApiResult } from '@/core/requests';
import { SuggestionStatus, type ExerciseRecord } from '@contract/content';
import { anExercise } from '@tests/builders/conversations';
import { aFailure } from '@tests/builders/failures';
import { AlertingProviders } from '@tests/DataProviders';

import { useExercise } from './exercises';

jest.mock('@/core/logging');
jest.mock('@/navigation/postActivity', () => ({
  useModalManagerTriggers: () => ({ tipCompleted: () => undefined }),
}));

test('if one of two pending changes is refused, the other one stays', async () => {
  const exercise = anExercise({ id: 'hug' });
  exercise.status = { user: { completed: false, answerEdited: false, hasNonViewedAnswer: true } };
  jest.spyOn(TipsApi, 'get').mockResolvedValue({ data: exercise });
  const replies: ((reply: ApiResult<never>) => void)[] = [];
  const send = () => new Promise<ApiResult<never>>(resolve => replies.push(resolve));
  jest.spyOn(TipsApi, 'seen').mockImplementation(send);
  jest.spyOn(TipsApi, 'answer').mockImplementation(send);
  const { result } = renderHook(() => useExercise('hug'), { wrapper: AlertingProviders });
  await waitFor(() => expect(result.current.exercise).toBeDefined());

  await act(async () => void result.current.seen());
  await act(async () => void result.current.answer('yes'));
  const user = () => result.current.exercise?.status.user;
  expect(user()).toMatchObject({ answer: 'yes', hasNonViewedAnswer: false });
  await act(async () => replies[0]?.({ error: 'refused', notFound: false }));
  expect(user()).toMatchObject({ answer: 'yes', hasNonViewedAnswer: true });
});

test.each<[string, 'editAnswer' | 'suggest', (exercise: ExerciseRecord) => void]>([
  [
    'an edit',
    'editAnswer',
    ({ status: { user } }) => Object.assign(user, { answer: 'yes', answerEdited: true }),
  ],
  [
    'a suggestion',
    'suggest',
    exercise => Object.assign(exercise, { suggestion: SuggestionStatus.suggestedToPartner }),
  ],
])('%s succeeds although its reply was lost', async (_, action, store) => {
  const stored = structuredClone(anExercise({ id: action }));
  jest.spyOn(TipsApi, 'get').mockImplementation(async () => ({ data: structuredClone(stored) }));
  jest.spyOn(TipsApi, action).mockImplementation(async () => {
    store(stored);
    return aFailure();
  });
  const { result } = renderHook(() => useExercise(action), { wrapper: AlertingProviders });
  await waitFor(() => expect(result.current.exercise).toBeDefined());
  expect(await act(() => result.current[action]('yes'))).toBe(true);
});
