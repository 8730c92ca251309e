import type { ApiCacheKey } from '@/core/cache';
import { mapChanged, withChanged } from '@/lib/utils';
import type { BookmarkEntry } from '@contract/bookmarks';
import {
  TodayItemType,
  type CollectionItem,
  type CollectionRecord,
  type ConversationEntry,
  type ItemLists,
  type QuestionPackRecord,
  type TodayItem,
} from '@contract/content';

import { isValidRecommendation } from '../rules';
import { cacheKeys, kindInFeed, kindInLists, type ItemKind } from './items';

/** Gives back an item as it is, or its new version. */
export type Change = <Item>(kind: ItemKind, item: Item) => Item;

/** A kind of cached answer that holds items. */
interface Place {
  /** Whether the item with this id can lie under the key. */
  mayHold: (key: ApiCacheKey, id: string) => boolean;
  change: <Value>(value: Value, change: Change) => Value;
}

const place = <Held>(
  mayHold: Place['mayHold'],
  change: (value: Held, change: Change) => Held,
): Place => ({ mayHold, change: change as unknown as Place['change'] });

const inPack = (pack: QuestionPackRecord, change: Change) =>
  withChanged(pack, {
    questions: mapChanged(pack.questions, question => change('pack_question', question)),
  });

/** The questions of a pack are items too. */
const inItem = <Item>(kind: ItemKind, item: Item, change: Change) =>
  change(
    kind,
    kind === 'question_pack' ? (inPack(item as QuestionPackRecord, change) as Item) : item,
  );

const alone = (kind: ItemKind) => (item: unknown, change: Change) => inItem(kind, item, change);

const inEntry = <Entry extends { item: unknown }>(entry: Entry, kind: ItemKind, change: Change) =>
  entry.item
    ? withChanged(entry, { item: inItem(kind, entry.item, change) } as Partial<Entry>)
    : entry;

const inItems = (items: CollectionItem[] | undefined, change: Change) =>
  items && mapChanged(items, entry => inEntry(entry, kindInLists[entry.type], change));

const inCollection = (collection: CollectionRecord, change: Change) =>
  withChanged(collection, { items: inItems(collection.items, change) });

const inLists = (lists: ItemLists, change: Change) =>
  withChanged(lists, {
    allItems: inItems(lists.allItems, change),
    answeredItems: inItems(lists.answeredItems, change),
    unansweredItems: inItems(lists.unansweredItems, change),
  });

const inConversation = (entry: ConversationEntry, change: Change) =>
  inEntry(entry, entry.identity.type, change);

function inFeedEntry(entry: TodayItem, change: Change): TodayItem {
  const kind = kindInFeed[entry.type];
  if (kind) return inEntry(entry, kind, change);
  if (entry.type === TodayItemType.Collection)
    return withChanged(entry, { item: inCollection(entry.item, change) });
  if (entry.type !== TodayItemType.RecommendedForYou || !entry.item?.conversation) return entry;
  const { item: recommendation } = entry;
  if (!isValidRecommendation(recommendation)) return entry;
  const conversation = inConversation(entry.item.conversation, change);
  return withChanged(entry, { item: withChanged(recommendation, { conversation }) });
}

/** Wherever an item can lie, its own entry first. A new kind of answer is one more line. */
export const places: readonly Place[] = [
  place(
    (key, id) => [cacheKeys.question(id), cacheKeys.question()].includes(key),
    alone('question'),
  ),
  place((key, id) => [cacheKeys.quiz(id), cacheKeys.quiz()].includes(key), alone('quiz')),
  place((key, id) => key === cacheKeys.coupleGame(id), alone('game')),
  place((key, id) => key === cacheKeys.exercise(id), alone('tip')),
  place(key => key.startsWith(cacheKeys.questionPack('')), alone('question_pack')),
  place(
    key => key === cacheKeys.questionPacks,
    (packs: QuestionPackRecord[], change) =>
      mapChanged(packs, pack => inItem('question_pack', pack, change)),
  ),
  place(
    key => key === cacheKeys.today,
    (feed: TodayItem[], change) => mapChanged(feed, entry => inFeedEntry(entry, change)),
  ),
  place(key => /^explore_(category_cat|search_)/.test(key), inLists),
  place(key => /^key_collection_(items|preview)__/.test(key), inCollection),
  // Stored with its identity; beside it stands what the list of conversations notes.
  place((key, id) => key.startsWith(`conversation_${id}_`), inConversation),
  place(
    key => key === cacheKeys.latestConversations,
    (page: ConversationEntry[], change) => mapChanged(page, entry => inConversation(entry, change)),
  ),
  place(
    key => key === cacheKeys.bookmarks,
    (page: BookmarkEntry[], change) =>
      mapChanged(page, entry => inEntry(entry, entry.identity.itemType, change)),
  ),
];
