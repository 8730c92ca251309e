import type { CollectionItem, ItemLists } from '../../../contract/contentCollections';
import { ItemType } from '../../../contract/contentEnums';
import { exerciseIds } from '../../content/exercises';
import { gameIds } from '../../content/game';
import type { ContentKind } from '../../content/library';
import { packIds } from '../../content/pack';
import { dailyQuestions } from '../../content/questions';
import { quizIds } from '../../content/quiz';
import type { Call } from '../../http/Call';
import { exerciseRecord } from '../conversations/exerciseRecord';
import { gameRecord } from '../conversations/gameRecord';
import { packRecord } from '../conversations/packRecord';
import { questionRecord } from '../conversations/questionRecord';
import { quizRecord } from '../conversations/quizRecord';

const allOf =
  <Type extends ItemType, Item extends object>(
    type: Type,
    ids: string[],
    recordOf: (call: Call, id: string) => Item | undefined,
  ) =>
  (call: Call) =>
    ids.flatMap(id => {
      const item = recordOf(call, id);
      return item ? [{ type, item }] : [];
    });

const questionIds = dailyQuestions.map(({ id }) => id);

const KINDS: Record<ContentKind, (call: Call) => CollectionItem[]> = {
  questions: allOf(ItemType.dailyQuestion, questionIds, questionRecord),
  quizzes: allOf(ItemType.partnerQuiz, quizIds, quizRecord),
  games: allOf(ItemType.coupleGame, gameIds, gameRecord),
  packs: allOf(ItemType.questionPack, packIds, packRecord),
  exercises: allOf(ItemType.tip, exerciseIds, exerciseRecord),
};

export const isContentKind = (id: string): id is ContentKind => Object.hasOwn(KINDS, id);

export const itemsOfKind = (call: Call, kind: ContentKind) => KINDS[kind](call);

export const allItems = (call: Call) => Object.values(KINDS).flatMap(items => items(call));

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
