/** The share of a pack that is done; 0 for an empty pack. */
export const progressOf = (done: number, { totalQuestions }: { totalQuestions: number }) =>
  totalQuestions > 0 ? done / totalQuestions : 0;
