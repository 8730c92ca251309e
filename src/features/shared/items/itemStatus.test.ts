import type { ExerciseStatus } from '@contract/content';
import { aGame, aPack, aQuestion, aQuiz, anExercise } from '@tests/builders/conversations';

import { itemStatus, type Entry, type ItemStatus } from './itemStatus';

const question = (changes: Parameters<typeof aQuestion>[0]): Entry => ({
  kind: 'question',
  item: aQuestion(changes),
});
const quiz = (changes: Parameters<typeof aQuiz>[0]): Entry => ({ kind: 'quiz', item: aQuiz(changes) }); // prettier-ignore
const pack = (total: number, mine: number, theirs: number): Entry => ({
  kind: 'question_pack',
  item: aPack({ totalQuestions: total, answeredQuestions: mine, answeredByPartnerQuestions: theirs }), // prettier-ignore
});
const tip = (status?: Partial<ExerciseStatus['user']>, answer?: string): Entry => ({
  kind: 'tip',
  item: anExercise({
    status: status && {
      user: { completed: false, answerEdited: false, hasNonViewedAnswer: false, ...status },
      partner: { completed: Boolean(answer), answerEdited: false, answer },
    },
  }),
});

const nothing: ItemStatus = {
  completedByUser: false,
  completedByPartner: false,
  userStarted: false,
  partnerStarted: false,
  unread: false,
  badge: undefined,
};

test.each<[string, Entry, Partial<ItemStatus>]>([
  [
    'an answer that the user has not seen',
    question({ hasUserAnswer: true, hasNonViewedAnswer: true }),
    { completedByUser: true, unread: true },
  ],
  [
    'an answer that is still hidden from the user',
    question({ hasPartnerAnswer: true, hasNonViewedAnswer: true }),
    { completedByPartner: true },
  ],
  [
    'a quiz whose results the user has not opened',
    quiz({ userHappiness: 4, partnerHappiness: 0, viewed: false }),
    { completedByUser: true, completedByPartner: true, unread: true, badge: 'done' },
  ],
  [
    'a game that only the partner has played',
    { kind: 'game', item: aGame({ hasPartnerAnswer: true, hasNonViewedAnswer: true }) },
    { completedByPartner: true, unread: true },
  ],
  [
    'a pack on the way',
    pack(10, 3, 10),
    { userStarted: true, completedByPartner: true, badge: 'started' },
  ],
  ['a pack that only the partner began', pack(10, 0, 5), { partnerStarted: true }],
  [
    'a pack without questions',
    pack(0, 0, 0),
    { completedByUser: true, completedByPartner: true, badge: 'done' },
  ],
  ['an exercise read but not answered', tip({ completed: true }), { userStarted: true }],
  [
    'an exercise answered by both',
    tip({ completed: true, answer: 'a' }, 'b'),
    { completedByUser: true, completedByPartner: true, badge: 'done' },
  ],
  ['an exercise without a status', tip(), {}],
])('%s', (_, entry, status) => {
  expect(itemStatus(entry)).toEqual({ ...nothing, ...status });
});
