import type { ItemType } from './contentEnums';
import type { ContentColor, ContentImage } from './contentShared';
import type { ExerciseRecord, AuthorRecord } from './exercises';
import type { CoupleGameRecord } from './games';
import type { QuestionPackRecord, QuestionRecord } from './questions';
import type { QuizRecord } from './quizzes';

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

export interface CollectionReply {
  collection: CollectionRecord;
}

export interface ExploreCategoryEntry {
  id: string;
  title: string;
  invariantTitle: string;
  description?: string;
  headline?: string;
  image?: ContentImage;
  color?: ContentColor;
}
export interface ExploreCategories {
  relationshipAreas?: { relationshipAreas: ExploreCategoryEntry[] };
  contentTypes?: { contentTypes: ExploreCategoryEntry[] };
  authors?: { authors: AuthorRecord[] };
  searchSuggestions?: { term: string }[];
}
export interface ExploreCategoriesReply {
  exploreCategories: ExploreCategories;
}

/** Which page of which list of a category. */
export interface ExplorePage {
  pageIndex?: number;
  items?: keyof ItemLists;
  pageSize?: number;
}
export interface ExploreItemsReply {
  exploreItemsResult: ExploreItemsResult;
}
export interface SearchReply {
  searchItemsResult: ItemLists;
}
export interface AuthorReply {
  author: AuthorRecord;
}
