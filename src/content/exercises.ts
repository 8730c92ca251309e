import { dequal } from 'dequal/lite';
import { useMemo } from 'react';

import { TipsApi } from '@/core/api';
import { confirmed, type ApiResult } from '@/core/requests';
import { useModalManagerTriggers } from '@/navigation/postActivity';
import { SuggestionStatus, type ExerciseRecord, type ExerciseStatus } from '@contract/content';

import { useBookmarkButton } from './bookmarks';
import { useChangeItem, useItem, useRefreshItem, verified } from './items';
import { useIncrementSummary } from './summary';

const withUser = ({ status }: ExerciseRecord, user: Partial<ExerciseStatus['user']>) => ({
  status: { ...status, user: { ...status?.user, ...user } },
});

/** How each action of the user changes an exercise. */
const exerciseChanges = {
  seen: (exercise: ExerciseRecord) => ({
    seen: true,
    ...withUser(exercise, { hasNonViewedAnswer: false }),
  }),
  complete: () => ({ seen: true, completed: true }),
  answer: (answer: string) => (exercise: ExerciseRecord) => withUser(exercise, { answer }),
  editAnswer: (answer: string) => (exercise: ExerciseRecord) =>
    withUser(exercise, { answer, answerEdited: true }),
  suggest: () => ({ suggestion: SuggestionStatus.suggestedToPartner }),
  thank: () => ({ suggestion: SuggestionStatus.thankedPartner }),
};

/** An exercise and the user's actions on it. Each action resolves to whether the service accepted it. */
export function useExercise(id: string) {
  const { item: exercise, ...query } = useItem('tip', id);
  const changeItem = useChangeItem();
  const refreshItem = useRefreshItem();
  const incrementSummary = useIncrementSummary();
  const { tipCompleted } = useModalManagerTriggers();
  const bookmark = useBookmarkButton({
    item: exercise,
    itemType: 'tip',
    source: 'exercise_bookmark',
  });

  const actions = useMemo(() => {
    const change = async (
      to: (exercise: ExerciseRecord) => Partial<ExerciseRecord>,
      request: () => Promise<ApiResult>,
    ) => {
      const hasArrived = (stored: ExerciseRecord) => dequal({ ...stored, ...to(stored) }, stored);
      const send = () => verified(confirmed(request()), 'tip', id, hasArrived);
      return (await changeItem('tip', id, { to, send, source: 'exercise' })).success;
    };
    return {
      seen: () => change(exerciseChanges.seen, () => TipsApi.seen(id)),
      suggest: () => change(exerciseChanges.suggest, () => TipsApi.suggest(id)),
      thank: () => change(exerciseChanges.thank, () => TipsApi.thank(id)),
      editAnswer: (option: string) =>
        change(exerciseChanges.editAnswer(option), () => TipsApi.editAnswer(id, option)),

      async complete() {
        const isDone = await change(exerciseChanges.complete, () => TipsApi.complete(id));
        if (isDone) incrementSummary('userTipsCompletedCount');
        return isDone;
      },

      async answer(option: string) {
        const isDone = await change(exerciseChanges.answer(option), () =>
          TipsApi.answer(id, option),
        );
        // Fetch the partner's answer, which was hidden until now.
        void refreshItem('tip', id);
        if (!isDone) return false;
        incrementSummary('userTipsCompletedCount');
        void tipCompleted();
        return true;
      },
    };
  }, [id, changeItem, refreshItem, incrementSummary, tipCompleted]);

  return { exercise, ...query, ...actions, bookmark };
}
