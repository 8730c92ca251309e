import { ConversationsApi, CoupleGamesApi, QuestionPacksApi, TipsApi } from '@/core/api';
import { logError } from '@/core/logging';
import { dataOf } from '@/core/requests';
import {
  ItemType,
  TodayItemType,
  type CoupleGameRecord,
  type ExerciseRecord,
  type PackQuestionRecord,
  type QuestionPackRecord,
  type QuestionRecord,
  type QuizRecord,
} from '@contract/content';

/** The content that couples answer or read. The keys are the names of the kinds in conversations and bookmarks. */
export interface Items {
  question: QuestionRecord;
  quiz: QuizRecord;
  game: CoupleGameRecord;
  tip: ExerciseRecord;
  question_pack: QuestionPackRecord;
  pack_question: PackQuestionRecord;
}
export type ItemKind = keyof Items;

/** The kinds by their ids in collections, explore pages and search results. */
export const kindInLists: Record<ItemType, ItemKind> = {
  [ItemType.dailyQuestion]: 'question',
  [ItemType.partnerQuiz]: 'quiz',
  [ItemType.coupleGame]: 'game',
  [ItemType.tip]: 'tip',
  [ItemType.questionPack]: 'question_pack',
};

/** The kinds by their ids in the Today feed. */
export const kindInFeed: { [Type in TodayItemType]?: ItemKind } = {
  [TodayItemType.Question]: 'question',
  [TodayItemType.Quiz]: 'quiz',
  [TodayItemType.CoupleGame]: 'game',
  [TodayItemType.DailyTip]: 'tip',
  [TodayItemType.Pack]: 'question_pack',
};

/** The keys of cached replies that contain items. */
export const cacheKeys = {
  today: 'key_today_tab_items',
  question: (id = 'today') => `keys_question_item_${id}`,
  quiz: (id = 'today') => `keys_quiz_item_${id}`,
  exercise: (id: string) => `key_exercises_get_exercise_${id}`,
  questionPack: (id: string) => `key_packs_id_${id}`,
  questionPacks: 'key_packs_all',
  coupleGame: (id: string) => `_key_couple_game_${id}_`,
  exploreCategories: 'explore_tab_categories',
  /** For a kind of category, its id, and the name of a list. */
  exploreItems: (...list: string[]) => `explore_category_cat${list.join('_')}`,
  search: (term: string) => `explore_search_${term}`,
  collection: (id: string) => `key_collection_items__${id}`,
  collectionPreview: (id: string) => `key_collection_preview__${id}`,
  /** The beginning of the key. The couple's id follows. */
  conversation: (id: string) => `conversation_${id}_`,
  latestConversations: 'latest_conversations_key',
  bookmarks: 'bookmarks_list',
};

/** All kinds that can be fetched alone. Questions of packs are fetched with their pack. */
export type FetchedKind = Exclude<keyof Items, 'pack_question'>;

interface Source<Item> {
  /** The cache key of a single item. Without an id, it is today's question or quiz. */
  key: (id?: string) => string;
  fetch: (id?: string) => Promise<Item>;
}

const { question, quiz, coupleGame, exercise, questionPack } = cacheKeys;

async function logged<Item>(reading: Promise<Item>, message: string) {
  try {
    return await reading;
  } catch (error) {
    logError(error, message);
    throw error;
  }
}

export const sources: { [Kind in FetchedKind]: Source<Items[Kind]> } = {
  question: {
    key: question,
    fetch: id =>
      logged(
        id
          ? dataOf(ConversationsApi.question(id))
          : dataOf(ConversationsApi.today(), today => today.question),
        'Could not fetch daily question',
      ),
  },
  quiz: {
    key: quiz,
    fetch: id =>
      id
        ? dataOf(ConversationsApi.quiz(id))
        : dataOf(ConversationsApi.today(), today => today.quiz),
  },
  game: {
    key: (id = '') => coupleGame(id),
    fetch: (id = '') =>
      logged(
        dataOf(CoupleGamesApi.get(id), ({ game }) => game),
        `Could not retrieve couple game with id ${id}`,
      ),
  },
  tip: {
    key: (id = '') => exercise(id),
    fetch: (id = '') => dataOf(TipsApi.get(id)),
  },
  question_pack: {
    key: (id = '') => questionPack(id),
    fetch: (id = '') => dataOf(QuestionPacksApi.get(id), ({ pack }) => pack),
  },
};
