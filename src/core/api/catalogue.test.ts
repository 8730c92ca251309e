import type { ApiResult } from '@/core/requests';
import { DefaultCapabilities } from '@/core/toggles';
import {
  aGame,
  anExercise,
  aPack,
  aPackQuestion,
  aQuestion,
  aQuiz,
} from '@tests/builders/conversations';
import { anOption } from '@tests/builders/profile';
import { restService } from '@tests/restService';

import { aSession, member } from '../../../server/testing/visitor';
import * as catalogue from '.';

type Catalogue = typeof catalogue;

/** The arguments for the operations that need some. */
type Arguments = {
  [Api in keyof Catalogue]?: {
    [Operation in keyof Catalogue[Api]]?: Catalogue[Api][Operation] extends (
      ...given: infer Given
    ) => unknown
      ? Given
      : never;
  };
};

const { service, signIn } = restService();

const [question, pack, packQuestion] = [aQuestion().id, aPack().id, aPackQuestion().id];
const [quiz, game, exercise] = [aQuiz(), aGame(), anExercise()];
const option = exercise.partnerExercise?.options[0]?.id ?? '';
const session = aSession('ann');

const aDate = {
  title: 'Picnic',
  type: 'otherSpecialDate',
  whenHappened: '2020-05-10T00:00:00.000Z',
} as const;

const ARGUMENTS: Arguments = {
  AuthApi: { logout: ['token'], register: ['ann@example.com', 'de-DE', { flag: '' }] },
  AuthorsApi: { get: ['cauthortwained00000000001'] },
  BookmarksApi: {
    bookmark: ['question', question, 'home'],
    unbookmark: ['question', question, 'home'],
    undo: ['question', question, 'undo'],
  },
  ChatApi: { registerDevice: ['token'] },
  CollectionApi: { collection: ['packs'], preview: ['packs'] },
  ConnectionMeterApi: { simulateDecrease: [50] },
  ConversationsApi: {
    question: [question],
    quiz: [quiz.id],
    rate: ['question', question, true, []],
    fetchRating: ['question', question],
    fetchConversations: [[{ id: question, type: 'question' }]],
    getLatest: [0, 15],
  },
  CoupleGamesApi: {
    get: [game.id],
    view: [game.id],
    answer: [
      game.id,
      game.questions.map(({ id, options }) => ({
        questionId: id,
        correctOptionId: options[0]!.id,
        guessOptionIdForPartner: options[1]!.id,
      })),
    ],
  },
  CouplesApi: { updateAboutYourRelationship: [{ married: 'Engaged', liveTogether: true }] },
  CrmApi: {
    subscribeToMessageType: ['1'],
    unsubscribeFromMessageType: ['1'],
    updateExperiments: [{ flag: 'on' }],
  },
  ExploreApi: {
    relationshipArea: ['communication'],
    contentType: ['quizzes'],
    author: ['cauthortwained00000000001'],
    search: ['laugh'],
  },
  FeedbackApi: {
    checkin: [1, 'fine'],
    rating: [{}],
    nps: [
      { daysFromInstall: 5, interval: '5D', twainedId: 'a', platform: 'ios', text: 'x', rating: 9 },
    ],
  },
  PairingApi: { init: ['Ann'] },
  ProfileApi: {
    update: [{ topics: [anOption('money')] }],
    setToken: ['token'],
    setUserInfo: [{ aboutYou: { gender: 'Other' } }],
    setInterests: [['communication']],
    updateGender: ['Gender queer/Non-binary'],
    updateBirthDate: [0],
    updateChildren: ['no'],
    updateLiveTogether: [false],
    updateLocale: ['fr-FR'],
    updateMarried: ['Civil Partnership'],
    updateAboutYou: [{ gender: 'Female', birthDate: 0 }],
  },
  RecommendationsApi: { setPreferenceTopics: [['communication']] },
  QuestionPacksApi: {
    get: [pack],
    answer: [pack, packQuestion, 'Wow'],
    editAnswer: [pack, packQuestion, 'Wow!'],
    reaction: [pack, packQuestion, '🙂'],
    viewQuestion: [packQuestion],
  },
  QuestionsApi: {
    reply: [question, 'You'],
    edit: [question, 'Us'],
    react: [question, '🙂'],
    view: [question],
  },
  QuizzesApi: {
    send: [quiz.id, quiz.quizQuestions.map(({ id }) => ({ questionId: id, score: 4 }))],
    view: [quiz.id],
    editQuestion: [quiz.id, quiz.quizQuestions[0]!.id, 5],
  },
  RatingsApi: { get: ['c'], set: ['c', 5] },
  ShareApi: { backgroundImage: [encodeURIComponent('http://x.org/a.webp')] },
  SpecialDateApi: {
    setStartedDatingDate: [aDate.whenHappened],
    addSpecialDate: [aDate],
    deleteSpecialDate: [{ id: 'x', type: 'togetherSince' }],
  },
  TipsApi: {
    get: [exercise.id],
    status: [exercise.id],
    seen: [exercise.id],
    complete: [exercise.id],
    suggest: [exercise.id],
    answer: [exercise.id, option],
    editAnswer: [exercise.id, option],
  },
  TopicsApi: { get: ['communication'] },
  UserApi: {
    init: [{ ...session, settings: {}, capabilities: DefaultCapabilities }],
    refreshSession: [session],
    updateSettings: [{ onboardingFinished: true }],
    consent: [true],
    updateCapabilities: [DefaultCapabilities],
  },
};

/** Tested elsewhere, for they need more than arguments: a file, a partner's code, a chat. */
const ELSEWHERE = [
  'AuthApi.deleteAccount',
  'ChatApi.token',
  'ChatApi.getChannelId',
  'ChatApi.getCoupleChannel',
  'ChatApi.ensureConversationChannels',
  'PairingApi.pair',
  'PairingApi.unpair',
  'ChallengeApi.join',
  'ChallengeApi.leave',
  'NudgeApi.getStatus',
  'NudgeApi.nudge',
  'TipsApi.thank',
  'SpecialDateApi.updateSpecialDate',
  'ProfileApi.getByPairingCode',
  'UserImagesApi.uploadProfilePhoto',
  'UserImagesApi.uploadCouplePhoto',
];

const operations = Object.entries(catalogue).flatMap(([api, members]) =>
  Object.entries(members).map(([name, operation]) => ({
    name: `${api}.${name}`,
    operation: operation as (...given: unknown[]) => Promise<ApiResult> | undefined,
    given: (ARGUMENTS as Record<string, Record<string, unknown[]>>)[api]?.[name] ?? [],
  })),
);

test('the local service accepts every operation', async () => {
  const { call } = await signIn('ann');
  const ben = await member(service(), 'ben');
  await call('POST', '/pairing', { pairingCode: ben.pairingCode });
  await ben.call('POST', '/questions', { questionId: question, message: 'Me' });
  const packAnswer = { packId: pack, questionId: packQuestion, message: 'Me' };
  await ben.call('POST', '/questionPacks/answer', packAnswer);

  const failures: Record<string, unknown> = {};
  for (const { name, operation, given } of operations) {
    if (ELSEWHERE.includes(name)) continue;
    const result = await operation(...given);
    if (result?.error) failures[name] = result.message;
  }
  expect(failures).toEqual({});
  expect(operations.length).toBeGreaterThan(120);
});
