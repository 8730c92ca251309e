import { TodayItemType } from '@contract/content';
import type { PackQuestionRecord, QuestionPackRecord, QuizRecord } from '@contract/content';

import {
  isDailyQuestion,
  isTodayItemType,
  questionPacksAreEqual,
  QuizzesFeedbackOptions,
  quizzesAreEqual,
  sanitiseProfile,
  valuesToKeysAreEqual,
} from '.';

const question = (change: Partial<PackQuestionRecord> = {}) =>
  ({ id: 'q1', question: 'Why?', messages: [], ...change }) as unknown as PackQuestionRecord;
const pack = (change: Partial<QuestionPackRecord> = {}) =>
  ({ id: 'p1', title: 'Pack', questions: [question()], ...change }) as QuestionPackRecord;

test.each<[string, boolean, QuestionPackRecord, QuestionPackRecord]>([
  ['equal ones', true, pack(), pack()],
  ['a field that no row shows', true, pack(), pack({ description: 'new' })],
  ['a counter', false, pack(), pack({ finishedQuestions: 1 })],
  ['a nested field', false, pack(), pack({ guide: { videoUrl: 'x' } as never })],
  ['a list on one side only', false, pack(), pack({ questions: undefined })],
  ['no list on either side', false, pack({ questions: undefined }), pack({ questions: undefined })],
  ['lists of different lengths', false, pack(), pack({ questions: [question(), question()] })],
  [
    'a reaction deep inside',
    false,
    pack({ questions: [question({ messages: [{ text: 'a', fromUser: true, date: '' }] })] }),
    pack({
      questions: [
        question({ messages: [{ text: 'a', fromUser: true, date: '', reaction: '🙂' }] }),
      ],
    }),
  ],
])('packs that differ in %s: equal is %s', (_, equal, a, b) => {
  expect(questionPacksAreEqual(a, b)).toBe(equal);
});

test('a partner who answers changes a quiz, and no keys compare nothing', () => {
  const quiz = { id: 'z', heading: 'h' } as QuizRecord;
  expect(quizzesAreEqual(quiz, { ...quiz, partnerHappiness: 3 })).toBe(false);
  expect(valuesToKeysAreEqual(quiz, { ...quiz, id: 'other' }, [])).toBe(true);
});

test('types are told by the type alone', () => {
  expect(isDailyQuestion(question(), 'pack_question')).toBe(false);
  expect(isDailyQuestion(undefined, 'question')).toBe(true);
  expect([6, 11, 'Quiz', null, TodayItemType.HappyAnniversary].map(isTodayItemType)).toEqual([
    false,
    false,
    false,
    false,
    true,
  ]);
});

test('a profile keeps its special dates or gets an empty list in place', () => {
  const dates: never[] = [];
  expect(sanitiseProfile({ specialDates: dates }).specialDates).toBe(dates);
  const profile = {};
  expect(sanitiseProfile(profile)).toBe(profile);
  expect(profile).toEqual({ specialDates: [] });
});

test('six reasons, in the order in which they are offered', () => {
  expect(QuizzesFeedbackOptions).toHaveLength(6);
  expect(QuizzesFeedbackOptions[0]?.tr).toMatch(/too_sensitive$/);
  expect(QuizzesFeedbackOptions[5]?.tr).toMatch(/didnt_know_how_answer$/);
});
