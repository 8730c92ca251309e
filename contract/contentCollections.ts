import type { ItemType } from './contentEnums';
import type { ExerciseRecord } from './contentExercises';
import type { CoupleGameRecord } from './contentGames';
import type { QuestionPackRecord, QuestionRecord } from './contentQuestions';
import type { QuizRecord } from './contentQuizzes';
import type { ContentColor, ContentImage } from './contentShared';

interface ItemOfType {
  [ItemType.dailyQuestion]: QuestionRecord;
  [ItemType.partnerQuiz]: QuizRecord;
  [ItemType.tip]: ExerciseRecord;
  [ItemType.questionPack]: QuestionPackRecord;
  [ItemType.coupleGame]: CoupleGameRecord;
}

/** One typed entry of a collection, an explore page or a search result. */
export type CollectionItem = {
  [Type in ItemType]: { type: Type; item: ItemOfType[Type]; weight?: number };
}[ItemType];

export interface CollectionRecord {
  id: string;
  title: string;
  subtitle?: string;
  /** Size of the whole collection; a preview may hold fewer items. */
  total: number;
  items: CollectionItem[];
}

export interface ItemLists {
  allItems: CollectionItem[];
  answeredItems: CollectionItem[];
  unansweredItems: CollectionItem[];
}

/** One page of an explore category, with the category's header. */
export interface ExploreItemsResult extends ItemLists {
  title: string;
  subtitle: string;
  image?: ContentImage;
  portraitImage?: ContentImage;
  color?: ContentColor;
}
