import type { PackQuestionRecord, QuestionPackRecord } from '@contract/content';

/** The share of a pack that is done; 0 for an empty pack. */
export const progressOf = (done: number, { totalQuestions }: { totalQuestions: number }) =>
  totalQuestions > 0 ? done / totalQuestions : 0;

/** A question with what lists show of its pack. Inside the pack, questions don't have this data. */
export const withPack = (
  question: PackQuestionRecord,
  { id, image, guide }: Pick<QuestionPackRecord, 'id' | 'image' | 'guide'>,
): PackQuestionRecord => ({
  ...question,
  packId: id,
  packImage: image,
  packGuideImage: guide?.image,
});
