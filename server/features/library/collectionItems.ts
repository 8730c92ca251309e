import { ItemType } from '../../../contract/contentEnums';
import type { CollectionItem, ItemLists } from '../../../contract/explore';
import { exerciseIds } from '../../content/exercises';
import { gameIds } from '../../content/game';
import type { ContentKind } from '../../content/library';
import { packIds } from '../../content/packs';
import { dailyQuestions } from '../../content/questions';
import { quizIds } from '../../content/quiz';
import type { Call } from '../../http/Call';
import { exerciseRecord } from '../conversations/exercises';
import { gameRecord } from '../conversations/games';
import { packRecord } from '../conversations/questionPacks';
import { questionRecord } from '../conversations/questions';
import { quizRecord } from '../conversations/quizzes';

type MakeItem = (call: Call, id: string) => CollectionItem | undefined;

const itemOf =
  <Type extends ItemType, Item extends object>(
    type: Type,
    recordOf: (call: Call, id: string) => Item | undefined,
  ) =>
  (call: Call, id: string) => {
    const item = recordOf(call, id);
    return item && { type, item };
  };

const MAKE: Record<ItemType, MakeItem> = {
  [ItemType.dailyQuestion]: itemOf(ItemType.dailyQuestion, questionRecord),
  [ItemType.partnerQuiz]: itemOf(ItemType.partnerQuiz, quizRecord),
  [ItemType.coupleGame]: itemOf(ItemType.coupleGame, gameRecord),
  [ItemType.questionPack]: itemOf(ItemType.questionPack, packRecord),
  [ItemType.tip]: itemOf(ItemType.tip, exerciseRecord),
};

/** The record of an item; undefined if the service doesn't have the item. */
export const collectionItem = (call: Call, { type, id }: { type: ItemType; id: string }) =>
  MAKE[type](call, id);

const allOf = (type: ItemType, ids: string[]) => (call: Call) =>
  ids.flatMap(id => collectionItem(call, { type, id }) ?? []);

const questionIds = dailyQuestions.map(({ id }) => id);

const KINDS: Record<ContentKind, (call: Call) => CollectionItem[]> = {
  questions: allOf(ItemType.dailyQuestion, questionIds),
  quizzes: allOf(ItemType.partnerQuiz, quizIds),
  games: allOf(ItemType.coupleGame, gameIds),
  packs: allOf(ItemType.questionPack, packIds),
  exercises: allOf(ItemType.tip, exerciseIds),
};

export const isContentKind = (id: string): id is ContentKind => Object.hasOwn(KINDS, id);

export const itemsOfKind = (call: Call, kind: ContentKind) => KINDS[kind](call);

export const allItems = (call: Call) => Object.values(KINDS).flatMap(items => items(call));

/** The topics of an item; for a pack, those of its questions. */
export function topicsOf({ type, item }: CollectionItem) {
  switch (type) {
    case ItemType.partnerQuiz:
      return [item.contentTopic];
    case ItemType.coupleGame:
      return item.topic ? [item.topic] : [];
    case ItemType.questionPack:
      return item.questions[0]?.topics ?? [];
    default:
      return item.topics;
  }
}

function isAnswered({ type, item }: CollectionItem): boolean {
  switch (type) {
    case ItemType.partnerQuiz:
      return item.userHappiness !== undefined;
    case ItemType.questionPack:
      return item.answeredQuestions === item.totalQuestions;
    case ItemType.tip:
      return item.status.user.answer !== undefined;
    default:
      return item.hasUserAnswer;
  }
}

export const toLists = (items: CollectionItem[]): ItemLists => ({
  allItems: items,
  answeredItems: items.filter(isAnswered),
  unansweredItems: items.filter(item => !isAnswered(item)),
});
