import type { ApiCacheKey } from '@/core/cache';
import { mapChanged, withChanged } from '@/lib/utils';
import type { BookmarkEntry } from '@contract/bookmarks';
import {
  TodayItemType,
  type CollectionItem,
  type CollectionRecord,
  type ConversationEntry,
  type ItemLists,
  type PackQuestionRecord,
  type QuestionPackRecord,
  type TodayItem,
} from '@contract/content';

import { isValidRecommendation } from '../rules';
import { cacheKeys, kindInFeed, kindInLists, type ItemKind } from './items';

/** Returns the new version of an item, or the same item if it doesn't change. */
export type UpdateItem = <Item>(kind: ItemKind, item: Item) => Item;

/** A kind of cached reply that contains items. */
interface Place {
  /** Whether the reply with this key can contain the item with this id. */
  mayContain: (key: ApiCacheKey, id: string) => boolean;
  /** Updates the items of a reply. */
  update: <Reply>(reply: Reply, updateItem: UpdateItem) => Reply;
}

const place = <Held>(
  mayContain: Place['mayContain'],
  update: (reply: Held, updateItem: UpdateItem) => Held,
): Place => ({ mayContain, update: update as unknown as Place['update'] });

/** Cached lists can have empty entries, which must not break the update of all others. */
const mapEntries = <Entry>(entries: Entry[], update: (entry: Entry) => Entry) =>
  mapChanged(entries, entry => entry && update(entry));

const isUnseen = ({ messages }: PackQuestionRecord) =>
  messages.some(({ fromUser, viewed }) => !fromUser && !viewed);

/**
 * Updates the questions of a pack and its counts. The counts change by the difference, because those of the
 * service may include more than the cached questions show.
 */
function inPack(pack: QuestionPackRecord, updateItem: UpdateItem): QuestionPackRecord {
  const questions = mapEntries(pack.questions, one => updateItem('pack_question', one));
  if (questions === pack.questions) return pack;
  const difference = (isCounted: (question: PackQuestionRecord) => boolean) => {
    const [before, after] = [pack.questions, questions].map(all =>
      all.filter(one => one && isCounted(one)),
    );
    return after!.length - before!.length;
  };
  const unseen = difference(isUnseen);
  return {
    ...pack,
    questions,
    answeredQuestions: pack.answeredQuestions + difference(one => one.hasUserAnswer),
    finishedQuestions:
      pack.finishedQuestions + difference(one => one.hasUserAnswer && one.hasPartnerAnswer),
    nonViewedAnswers: pack.nonViewedAnswers + unseen,
    nonViewedPartnerAnswers: pack.nonViewedPartnerAnswers + unseen,
  };
}

/** The questions of a pack are items too. */
const inItem = <Item>(kind: ItemKind, item: Item, updateItem: UpdateItem) =>
  updateItem(
    kind,
    kind === 'question_pack' ? (inPack(item as QuestionPackRecord, updateItem) as Item) : item,
  );

const single = (kind: ItemKind) => (item: unknown, updateItem: UpdateItem) =>
  inItem(kind, item, updateItem);

const inEntry = <Entry extends { item: unknown }>(
  entry: Entry,
  kind: ItemKind,
  updateItem: UpdateItem,
) =>
  entry.item
    ? withChanged(entry, { item: inItem(kind, entry.item, updateItem) } as Partial<Entry>)
    : entry;

const inItems = (items: CollectionItem[] | undefined, updateItem: UpdateItem) =>
  items && mapEntries(items, entry => inEntry(entry, kindInLists[entry.type], updateItem));

const inCollection = (collection: CollectionRecord, updateItem: UpdateItem) =>
  withChanged(collection, { items: inItems(collection.items, updateItem) });

const inLists = (lists: ItemLists, updateItem: UpdateItem) =>
  withChanged(lists, {
    allItems: inItems(lists.allItems, updateItem),
    answeredItems: inItems(lists.answeredItems, updateItem),
    unansweredItems: inItems(lists.unansweredItems, updateItem),
  });

const inConversation = (entry: ConversationEntry, updateItem: UpdateItem) =>
  inEntry(entry, entry.identity.type, updateItem);

function inFeedEntry(entry: TodayItem, updateItem: UpdateItem): TodayItem {
  const kind = kindInFeed[entry.type];
  if (kind) return inEntry(entry, kind, updateItem);
  if (entry.type === TodayItemType.Collection)
    return withChanged(entry, { item: inCollection(entry.item, updateItem) });
  if (entry.type !== TodayItemType.RecommendedForYou || !entry.item?.conversation) return entry;
  const { item: recommendation } = entry;
  if (!isValidRecommendation(recommendation)) return entry;
  const conversation = inConversation(entry.item.conversation, updateItem);
  return withChanged(entry, { item: withChanged(recommendation, { conversation }) });
}

const startsWith =
  (getKey: (id: string) => string): Place['mayContain'] =>
  key =>
    key.startsWith(getKey(''));

/** All kinds of cached replies that contain items. Add a line for a new one. */
export const places: readonly Place[] = [
  place(
    (key, id) => [cacheKeys.question(id), cacheKeys.question()].includes(key),
    single('question'),
  ),
  place((key, id) => [cacheKeys.quiz(id), cacheKeys.quiz()].includes(key), single('quiz')),
  place((key, id) => key === cacheKeys.coupleGame(id), single('game')),
  place((key, id) => key === cacheKeys.exercise(id), single('tip')),
  place(startsWith(cacheKeys.questionPack), single('question_pack')),
  place(
    key => key === cacheKeys.questionPacks,
    (packs: QuestionPackRecord[], updateItem) =>
      mapEntries(packs, pack => inItem('question_pack', pack, updateItem)),
  ),
  place(
    key => key === cacheKeys.today,
    (feed: TodayItem[], updateItem) => mapEntries(feed, entry => inFeedEntry(entry, updateItem)),
  ),
  place(startsWith(cacheKeys.exploreItems), inLists),
  place(startsWith(cacheKeys.search), inLists),
  place(startsWith(cacheKeys.collection), inCollection),
  place(startsWith(cacheKeys.collectionPreview), inCollection),
  // One conversation, with its identity and some data of the list of conversations.
  place((key, id) => key.startsWith(cacheKeys.conversation(id)), inConversation),
  place(
    key => key === cacheKeys.latestConversations,
    (page: ConversationEntry[], updateItem) =>
      mapEntries(page, entry => inConversation(entry, updateItem)),
  ),
  place(
    key => key === cacheKeys.bookmarks,
    (page: BookmarkEntry[], updateItem) =>
      mapEntries(page, entry => inEntry(entry, entry.identity.itemType, updateItem)),
  ),
];
