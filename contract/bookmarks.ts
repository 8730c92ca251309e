import type { ConversationItem } from './conversations';
import type { QuestionPackRecord } from './questions';

export const BookmarkItemType = {
  question: 'question',
  quiz: 'quiz',
  game: 'game',
  tip: 'tip',
  questionPack: 'question_pack',
  packQuestion: 'pack_question',
} as const;
export type BookmarkItemType = (typeof BookmarkItemType)[keyof typeof BookmarkItemType];

/** Where a bookmark was changed. */
export type BookmarkSource = 'details' | 'home' | 'explore' | 'discuss' | 'bookmarks' | 'undo';

export interface BookmarkEntry {
  identity: { itemId: string; itemType: BookmarkItemType };
  /** The bookmarked item itself. A question from a pack also names its pack. */
  item: ConversationItem | QuestionPackRecord;
}

export interface BookmarksCountReply {
  bookmarksCount: number;
}
