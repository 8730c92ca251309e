import {
  ItemType,
  TodayItemType,
  type CoupleGameRecord,
  type ExerciseRecord,
  type PackQuestionRecord,
  type QuestionPackRecord,
  type QuestionRecord,
  type QuizRecord,
} from '@contract/content';

/** What couples answer or read, by the names that conversations and bookmarks give the kinds. */
export interface Items {
  question: QuestionRecord;
  quiz: QuizRecord;
  game: CoupleGameRecord;
  tip: ExerciseRecord;
  question_pack: QuestionPackRecord;
  pack_question: PackQuestionRecord;
}
export type ItemKind = keyof Items;

/** How collections, explore pages and search results name the kinds. */
export const kindInLists: Record<ItemType, ItemKind> = {
  [ItemType.dailyQuestion]: 'question',
  [ItemType.partnerQuiz]: 'quiz',
  [ItemType.coupleGame]: 'game',
  [ItemType.tip]: 'tip',
  [ItemType.questionPack]: 'question_pack',
};

/** How the Today feed does. */
export const kindInFeed: { [Type in TodayItemType]?: ItemKind } = {
  [TodayItemType.Question]: 'question',
  [TodayItemType.Quiz]: 'quiz',
  [TodayItemType.CoupleGame]: 'game',
  [TodayItemType.DailyTip]: 'tip',
  [TodayItemType.Pack]: 'question_pack',
};
