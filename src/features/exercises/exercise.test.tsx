import { act, renderHook } from '@testing-library/react-native';
import { createRef } from 'react';

import type { ExerciseRecord } from '@contract/content';
import { anExercise } from '@tests/builders/conversations';

import { useAnswering } from './useAnswering';
import { useReading } from './useReading';

jest.mock('@/core/logging');

const withUser = (user: Partial<ExerciseRecord['status']['user']>): ExerciseRecord => {
  const exercise = anExercise();
  return {
    ...exercise,
    status: { ...exercise.status, user: { ...exercise.status.user, ...user } },
  };
};

test('marks the partner’s answer as seen once, even if it arrives while the user is reading', () => {
  const seen = jest.fn();
  const { result, rerender } = renderHook(
    (exercise: ExerciseRecord) => useReading(exercise, seen),
    { initialProps: withUser({ hasNonViewedAnswer: true }) },
  );
  act(() => result.current.setQuestionY(3000));
  act(() => result.current.onChangeY(100));
  expect(seen).not.toHaveBeenCalled();
  expect(result.current).toMatchObject({ isBeforeQuestion: true, isInQuestion: false });

  rerender(withUser({}));
  act(() => result.current.onChangeY(2900));
  expect(seen).not.toHaveBeenCalled();
  expect(result.current).toMatchObject({ isBeforeQuestion: false, isInQuestion: true });
  rerender(withUser({ hasNonViewedAnswer: true }));
  act(() => result.current.onChangeY(100));
  act(() => result.current.onChangeY(2900));
  expect(seen).toHaveBeenCalledTimes(1);
});

test('sends an answer once, and an edit only if it changes the answer', async () => {
  let reply: (isDone: boolean) => void = () => undefined;
  const answer = jest.fn(() => new Promise<boolean>(resolve => (reply = resolve)));
  const editAnswer = jest.fn(async () => true);
  const { result, rerender } = renderHook(
    (exercise: ExerciseRecord) =>
      useAnswering({
        ...{ exercise, answer, editAnswer },
        frame: createRef(),
        scrollToQuestion: jest.fn(),
      }),
    { initialProps: withUser({}) },
  );
  await act(async () => result.current.submit());
  expect(answer).not.toHaveBeenCalled();

  act(() => result.current.choose('a'));
  act(() => {
    result.current.submit();
    result.current.submit();
  });
  expect(answer.mock.calls).toEqual([['a']]);
  rerender(withUser({ answer: 'a' }));
  // While the answer is being sent, it unlocks neither the chat nor the next steps.
  expect(result.current.accepted.status.user.answer).toBeUndefined();
  await act(async () => reply(true));
  expect(result.current.accepted.status.user.answer).toBe('a');
  expect(result.current.canSubmit).toBe(false);

  act(() => result.current.edit());
  await act(async () => result.current.submit());
  expect(editAnswer).not.toHaveBeenCalled();
  act(() => result.current.edit());
  act(() => result.current.choose('b'));
  await act(async () => result.current.submit());
  expect(editAnswer.mock.calls).toEqual([['b']]);
  expect(result.current.isEditing).toBe(false);
});
