import type { CollectionRecord, ExploreItemsResult, ItemLists } from './contentCollections';
import type { AuthorRecord } from './contentExercises';
import type { ContentColor, ContentImage } from './contentShared';

export interface CollectionAnswer {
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
export interface ExploreCategoriesAnswer {
  exploreCategories: ExploreCategories;
}

/** Which page of which list of a category. */
export interface ExplorePage {
  pageIndex?: number;
  items?: keyof ItemLists;
  pageSize?: number;
}
export interface ExploreItemsAnswer {
  exploreItemsResult: ExploreItemsResult;
}
export interface SearchAnswer {
  searchItemsResult: ItemLists;
}
export interface AuthorAnswer {
  author: AuthorRecord;
}
