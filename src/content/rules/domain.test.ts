import { TodayItemType } from '@contract/content';
import type { PackQuestionRecord, QuestionPackRecord } from '@contract/content';
import { aGuide, aPack, aPackQuestion, aQuestion, aQuiz } from '@tests/builders/conversations';

import {
  daysFromNow,
  isDailyQuestion,
  isTodayItemType,
  propsAreEqual,
  questionPacksAreEqual,
  QuizzesFeedbackOptions,
  quizzesAreEqual,
  sanitiseProfile,
  valuesToKeysAreEqual,
} from '.';

const withQuestion = (changes: Partial<PackQuestionRecord> = {}) =>
  aPack({ questions: [aPackQuestion(changes)] });
const answer = { text: 'a', fromUser: true, date: '' };
const listless = aPack({ questions: undefined });

test.each<[string, boolean, QuestionPackRecord, QuestionPackRecord]>([
  ['equal ones', true, aPack(), aPack()],
  ['a field that no row shows', true, aPack(), aPack({ description: 'new' })],
  ['a counter', false, aPack(), aPack({ finishedQuestions: 1 })],
  [
    'a nested field',
    false,
    aPack({ guide: aGuide() }),
    aPack({ guide: aGuide({ videoUrl: 'new' }) }),
  ],
  ['a list on one side only', false, aPack(), listless],
  ['no list on either side', false, listless, listless],
  ['lists of different lengths', false, withQuestion(), aPack()],
  ['a guide deep inside', false, withQuestion(), withQuestion({ guide: aGuide() })],
  [
    'a reaction deep inside',
    false,
    withQuestion({ messages: [answer] }),
    withQuestion({ messages: [{ ...answer, reaction: '🙂' }] }),
  ],
])('packs that differ in %s: equal is %s', (_, equal, a, b) => {
  expect(questionPacksAreEqual(a, b)).toBe(equal);
});

test('a new result of the partner makes quizzes differ; without keys, all records are equal', () => {
  const quiz = aQuiz();
  expect(quizzesAreEqual(quiz, { ...quiz, partnerHappiness: 3 })).toBe(false);
  expect(valuesToKeysAreEqual(quiz, { ...quiz, id: 'other' }, [])).toBe(true);
});

test('any new prop makes a component render again, except callbacks and what it compares itself', () => {
  const equal = propsAreEqual<{ quiz: object; source?: string; open?: () => void }>({
    quiz: () => true,
  });
  const before = { quiz: {}, open: () => undefined };
  expect(equal(before, { quiz: { id: 'new' }, open: () => undefined })).toBe(true);
  expect(equal(before, { ...before, source: 'today' })).toBe(false);
  expect(equal({ quiz: {} }, before)).toBe(false);
});

test('the type guards check only the type', () => {
  expect(isDailyQuestion(aQuestion(), 'pack_question')).toBe(false);
  expect(isDailyQuestion(undefined, 'question')).toBe(true);
  expect([6, 11, 'Quiz', null, TodayItemType.HappyAnniversary].map(isTodayItemType)).toEqual([
    false,
    false,
    false,
    false,
    true,
  ]);
});

test('adds an empty list of special dates to a profile without one', () => {
  const dates: never[] = [];
  expect(sanitiseProfile({ specialDates: dates }).specialDates).toBe(dates);
  const profile = {};
  expect(sanitiseProfile(profile)).toBe(profile);
  expect(profile).toEqual({ specialDates: [] });
});

test('offers six feedback reasons in a fixed order', () => {
  expect(QuizzesFeedbackOptions).toHaveLength(6);
  expect(QuizzesFeedbackOptions[0]?.tr).toMatch(/too_sensitive$/);
  expect(QuizzesFeedbackOptions[5]?.tr).toMatch(/didnt_know_how_answer$/);
});

const HOUR = 3_600_000;

test.each([
  [0.5, 0],
  [1, 1],
  [24, 1],
  [25, 2],
  [48, 2],
  [49, 3],
  [-5, 0],
  [-24, -1],
])('%f hours ahead are %i days', (hours, days) => {
  expect(daysFromNow(new Date(hours * HOUR), 0)).toBe(days);
});
