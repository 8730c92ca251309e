import { SuggestionStatus, type ExerciseRecord, type ExerciseStatus } from '@contract/content';

const withUser = ({ status }: ExerciseRecord, user: Partial<ExerciseStatus['user']>) => ({
  status: { ...status, user: { ...status?.user, ...user } },
});

/** What becomes of an exercise by what the user does with it. */
export const exerciseChanges = {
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
