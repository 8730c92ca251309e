import { useMemo } from 'react';

import { Event } from '@/core/store';

import type { Completion } from './followUps';
import { usePostActivity } from './PostActivityProvider';

/** To be called when an activity was completed; nobody needs to wait for it. */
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
