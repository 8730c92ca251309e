import { ConversationsApi, CoupleGamesApi, QuestionPacksApi, TipsApi } from '@/core/api';
import { dataOf } from '@/core/requests';

import { cacheKeys } from '../cacheKeys';
import type { Items } from './items';

/** All but the questions of packs, which come with their pack. */
export type FetchedKind = Exclude<keyof Items, 'pack_question'>;

interface Source<Item> {
  /** The item's own entry; questions and quizzes without an id are today's. */
  key: (id?: string) => string;
  fetch: (id?: string) => Promise<Item>;
}

const { question, quiz, coupleGame, exercise, questionPack } = cacheKeys;

export const sources: { [Kind in FetchedKind]: Source<Items[Kind]> } = {
  question: {
    key: question,
    fetch: id =>
      id
        ? dataOf(ConversationsApi.question(id))
        : dataOf(ConversationsApi.today(), today => today.question),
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
    fetch: (id = '') => dataOf(CoupleGamesApi.get(id), ({ game }) => game),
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
