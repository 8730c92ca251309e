import { useMemo } from 'react';

import { Event } from '@/core/store';

import type { Completion } from './followUps';
import { usePostActivity } from './PostActivityProvider';

/** Call it when an activity is completed; it needs no `await`. */
export function useModalManagerTriggers() {
  const { handle } = usePostActivity();
  return useMemo(() => {
    const trigger = (event: Event) => (details?: Partial<Completion>) =>
      handle({ event, ...details });
    return {
      packCompleted: trigger(Event.PackCompleted),
      gameCompleted: trigger(Event.GameCompleted),
      tipCompleted: trigger(Event.TipCompleted),
      questionCompleted: trigger(Event.QuestionCompleted),
      packQuestionCompleted: trigger(Event.PackQuestionCompleted),
      quizCompleted: trigger(Event.QuizCompleted),
    };
  }, [handle]);
}
