import { z } from 'zod';

import {
  BookmarkItemType,
  type BookmarkEntry,
  type BookmarksCountReply,
} from '../../../contract/bookmarks';
import { type Call, pageOf } from '../../http/Call';
import { oneOf, Refusal } from '../../http/checks';
import { route, routeWithBody } from '../../http/route';
import { addBookmark, removeBookmark, restoreBookmark } from '../../state/bookmarks';
import type { Bookmark, Person } from '../../state/Person';
import { conversationItem } from '../conversations/conversationItems';
import { packRecord } from '../conversations/questionPacks';

const Source = z.object({ source: z.string() });

const itemOf = (call: Call, { itemType, itemId }: Bookmark) =>
  itemType === BookmarkItemType.questionPack
    ? packRecord(call, itemId)
    : conversationItem(call, { type: itemType, id: itemId });

const present = ({ bookmarks }: Person) => bookmarks.filter(({ isRemoved }) => !isRemoved);

const change =
  (apply: (person: Person, type: BookmarkItemType, id: string) => void) =>
  (call: Call<'type' | 'id'>) => {
    const { type, id } = call.parameters;
    const { data: itemType } = oneOf(BookmarkItemType).safeParse(type);
    if (!itemType || !itemOf(call, { itemType, itemId: id }))
      throw new Refusal(404, 'There is no such item');
    apply(call.me, itemType, id);
  };

export const bookmarkRoutes = [
  route('GET', '/bookmarks', (call): BookmarkEntry[] =>
    pageOf(call, present(call.me)).flatMap(bookmark => {
      const item = itemOf(call, bookmark);
      const { itemId, itemType } = bookmark;
      return item ? [{ identity: { itemId, itemType }, item }] : [];
    }),
  ),

  route('GET', '/bookmarks/count', ({ me }): BookmarksCountReply => ({
    bookmarksCount: present(me).length,
  })),

  routeWithBody('POST', '/bookmarks/{type}/{id}', Source, change(addBookmark)),
  routeWithBody('DELETE', '/bookmarks/{type}/{id}', Source, change(removeBookmark)),
  routeWithBody('POST', '/bookmarks/{type}/{id}/undo', Source, change(restoreBookmark)),
];
