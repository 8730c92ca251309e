import { dequal } from 'dequal/lite';

import type {
  CoupleGameRecord,
  ExerciseRecord,
  PackQuestionRecord,
  QuestionMessage,
  QuestionPackRecord,
  QuestionRecord,
  QuizRecord,
} from '@contract/content';

/** Whether both records hold deeply equal values under each of the keys. */
export const valuesToKeysAreEqual = <T extends object>(a: T, b: T, keys: (keyof T)[]): boolean =>
  keys.every(key => dequal(a[key], b[key]));

const areCallbacks = (...values: unknown[]) => values.every(value => typeof value === 'function');

/**
 * For `memo`: whether no prop has changed, apart from callbacks, which parents create anew for each render. Props without
 * a function in `equality` are compared deeply.
 */
export const propsAreEqual =
  <Props extends object>(equality: {
    [Name in keyof Props]?: (a: Props[Name], b: Props[Name]) => boolean;
  }) =>
  (before: Props, after: Props): boolean =>
    (Object.keys({ ...before, ...after }) as (keyof Props)[]).every(
      name =>
        areCallbacks(before[name], after[name]) ||
        (equality[name] ?? dequal)(before[name], after[name]),
    );

/** A missing list isn't equal to anything, not even to another missing one. */
const listsAreEqual = <T>(
  a: T[] | undefined,
  b: T[] | undefined,
  elementsAreEqual: (a: T, b: T) => boolean,
): boolean =>
  Array.isArray(a) &&
  Array.isArray(b) &&
  a.length === b.length &&
  a.every((element, index) => elementsAreEqual(element, b[index] as T));

const equalIn =
  <T extends object>(...keys: (keyof T)[]) =>
  (a: T, b: T) =>
    valuesToKeysAreEqual(a, b, keys);

export const questionsAreEqual = equalIn<QuestionRecord>(
  'id',
  'question',
  'hasNonViewedAnswer',
  'hasPartnerAnswer',
  'hasUserAnswer',
  'bookmarked',
  'current',
  'guide',
);

export const quizzesAreEqual = equalIn<QuizRecord>(
  'id',
  'heading',
  'partnerHappiness',
  'userHappiness',
  'bookmarked',
  'viewed',
);

export const gamesAreEqual = equalIn<CoupleGameRecord>(
  'id',
  'title',
  'hasNonViewedAnswer',
  'hasUserAnswer',
  'hasPartnerAnswer',
  'bookmarked',
);

export const tipsAreEqual = equalIn<ExerciseRecord>(
  'id',
  'title',
  'bookmarked',
  'new',
  'seen',
  'completed',
  'suggestion',
  'status',
);

export const packsAreEqual = equalIn<QuestionPackRecord>(
  'id',
  'title',
  'finishedQuestions',
  'answeredQuestions',
  'bookmarked',
  'answeredByPartnerQuestions',
  'nonViewedPartnerAnswers',
  'nonViewedAnswers',
  'guide',
);

export const questionMessagesAreEqual = equalIn<QuestionMessage>(
  'text',
  'reaction',
  'edited',
  'viewed',
);

const packQuestionFieldsAreEqual = equalIn<PackQuestionRecord>(
  'id',
  'question',
  'bookmarked',
  'hasNonViewedAnswer',
  'hasPartnerAnswer',
  'hasUserAnswer',
  'hasUserConversationRating',
  'guide',
);

export const packQuestionsAreEqual = (a: PackQuestionRecord, b: PackQuestionRecord): boolean =>
  packQuestionFieldsAreEqual(a, b) &&
  listsAreEqual(a.messages, b.messages, questionMessagesAreEqual);

export const questionPacksAreEqual = (a: QuestionPackRecord, b: QuestionPackRecord): boolean =>
  packsAreEqual(a, b) && listsAreEqual(a.questions, b.questions, packQuestionsAreEqual);

const equality = {
  question: questionsAreEqual,
  quiz: quizzesAreEqual,
  game: gamesAreEqual,
  tip: tipsAreEqual,
  question_pack: packsAreEqual,
  pack_question: packQuestionsAreEqual,
};

/** Whether both items would look the same in a list. */
export const itemsAreEqual = <Entry extends { kind: keyof typeof equality; item: object }>(
  a: Entry,
  b: Entry,
): boolean => a.kind === b.kind && equality[b.kind](a.item as never, b.item as never);
