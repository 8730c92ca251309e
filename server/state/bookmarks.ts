import type { BookmarkItemType } from '../../contract/bookmarks';
import type { Person } from './Person';

const find = ({ bookmarks }: Person, type: BookmarkItemType, id: string) =>
  bookmarks.find(({ itemId, itemType }) => itemId === id && itemType === type);

export const isBookmarked = (person: Person, type: BookmarkItemType, id: string) => {
  const bookmark = find(person, type, id);
  return bookmark !== undefined && !bookmark.isRemoved;
};

/** Puts the new bookmark first. */
export function addBookmark(person: Person, itemType: BookmarkItemType, itemId: string) {
  if (isBookmarked(person, itemType, itemId)) return;
  const others = person.bookmarks.filter(one => one !== find(person, itemType, itemId));
  person.bookmarks = [{ itemId, itemType }, ...others];
}

export function removeBookmark(person: Person, type: BookmarkItemType, id: string) {
  const bookmark = find(person, type, id);
  if (bookmark) bookmark.isRemoved = true;
}

export function restoreBookmark(person: Person, type: BookmarkItemType, id: string) {
  const bookmark = find(person, type, id);
  if (bookmark) delete bookmark.isRemoved;
}
