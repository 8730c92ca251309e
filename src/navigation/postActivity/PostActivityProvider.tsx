import { createContext, type ReactNode, useContext, useMemo } from 'react';

import { Event } from '@/core/store';

import {
  type FollowUps,
  useHandleModalManagerEvent,
  type Completion,
} from './useHandleModalManagerEvent';

type PostActivity = Omit<FollowUps, 'finders'> & ReturnType<typeof useHandleModalManagerEvent>;

const PostActivityContext = createContext<PostActivity | undefined>(undefined);

export function usePostActivity() {
  const context = useContext(PostActivityContext);
  if (!context) throw new Error('Activities can only be completed within a PostActivityProvider');
  return context;
}

/** Follows completed activities up, also when the screen they were completed on has closed. */
export function PostActivityProvider({
  finders,
  modals,
  banners,
  children,
}: FollowUps & { children: ReactNode }) {
  const { handle, onMeterIncreased } = useHandleModalManagerEvent(finders);
  const context = useMemo(
    () => ({ modals, banners, handle, onMeterIncreased }),
    [modals, banners, handle, onMeterIncreased],
  );
  return <PostActivityContext.Provider value={context}>{children}</PostActivityContext.Provider>;
}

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
