import { useEffect, useRef, useState } from 'react';
import type { RefObject } from 'react';

import type { useExercise } from '@/content/exercises';
import { useTask } from '@/core/hooks';
import type { ConversationFrameHandle } from '@/features/conversations';
import type { ExerciseRecord } from '@contract/content';

const NEXT_STEPS_DELAY_MS = 2000;

interface Options extends Pick<ReturnType<typeof useExercise>, 'answer' | 'editAnswer'> {
  exercise: ExerciseRecord;
  frame: RefObject<ConversationFrameHandle | null>;
  scrollToQuestion: () => void;
}

/** The option that the user has chosen, and a function that sends it. */
export function useAnswering({ exercise, answer, editAnswer, frame, scrollToQuestion }: Options) {
  const stored = exercise.status?.user.answer;
  const [chosen, choose] = useState<string>();
  const [isEditing, setEditing] = useState(false);
  // If an edit was refused, show the stored answer, which the partner sees.
  const selected = stored && !isEditing ? stored : (chosen ?? stored);
  const { running, run } = useTask<'answer exercise'>();
  const scrolling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(scrolling.current), []);

  const submit = async () => {
    if (!selected) return;
    scrollToQuestion();
    if (isEditing) {
      setEditing(false);
      if (selected !== stored) await editAnswer(selected);
      return;
    }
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
    submit: () => void run('answer exercise', submit),
  };
}
