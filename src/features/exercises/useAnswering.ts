import { useEffect, useRef, useState } from 'react';
import type { RefObject } from 'react';

import type { useExercise } from '@/content/exercises';
import { useTask } from '@/core/hooks';
import type { ConversationFrameHandle } from '@/features/conversations';
import type { ExerciseRecord } from '@contract/content';

const NEXT_STEPS_DELAY_MS = 2000;

const withoutAnswer = (exercise: ExerciseRecord): ExerciseRecord => {
  const { status } = exercise;
  return {
    ...exercise,
    status: status && { ...status, user: { ...status.user, answer: undefined } },
  };
};

interface Options extends Pick<ReturnType<typeof useExercise>, 'answer' | 'editAnswer'> {
  exercise: ExerciseRecord;
  frame: RefObject<ConversationFrameHandle | null>;
  scrollToQuestion: () => void;
}

/**
 * The option that the user has chosen, and a function that sends it. `accepted` is the exercise without an answer
 * that is still being sent: the answer may be refused, so it mustn't unlock anything yet.
 */
export function useAnswering({ exercise, answer, editAnswer, frame, scrollToQuestion }: Options) {
  const stored = exercise.status?.user.answer;
  const [chosen, choose] = useState<string>();
  const [isEditing, setEditing] = useState(false);
  // If an edit was refused, show the stored answer, which the partner sees.
  const selected = stored && !isEditing ? stored : (chosen ?? stored);
  const { running, run } = useTask<'answer exercise' | 'edit exercise'>();
  const scrolling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(scrolling.current), []);

  const submitEdit = async () => {
    if (!selected) return;
    scrollToQuestion();
    setEditing(false);
    if (selected !== stored) await editAnswer(selected);
  };
  const submitAnswer = async () => {
    if (!selected) return;
    scrollToQuestion();
    await answer(selected);
    scrolling.current = setTimeout(() => frame.current?.scrollToEnd(), NEXT_STEPS_DELAY_MS);
  };

  return {
    selected,
    choose,
    isEditing,
    edit: () => setEditing(true),
    canSubmit: Boolean(selected) && !stored,
    isSending: Boolean(running),
    accepted: running === 'answer exercise' ? withoutAnswer(exercise) : exercise,
    submit: () =>
      void (isEditing ? run('edit exercise', submitEdit) : run('answer exercise', submitAnswer)),
  };
}
