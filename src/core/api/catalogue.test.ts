import type { ApiResult } from '@/core/requests';
import { D0_COUPLE_GAME_ID, D0_QUIZ_ID, ONBOARDING_QUESTION_ID } from '@/lib/config/contentIds';
import { RelationshipArea } from '@contract/profile';

import { restService } from '../../../jest/restService';
import gameTexts from '../../../server/content/games/en-US.json';
import { member } from '../../../server/testing/visitor';
import * as entry from '.';
import { CrmApi } from './CrmApi';

const catalogue = { CrmApi, ...entry };
type Catalogue = typeof catalogue;

/** What the operations that need arguments are called with. */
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

const question = ONBOARDING_QUESTION_ID;
const pack = 'cpacktimetravel0000000001';
const packQuestion = 'cpackquestionpast00000001';
const statement = (area: RelationshipArea) => `${D0_QUIZ_ID}-${area}`;
const option = { id: 'o', name: 'Option', trackingName: 'option' };
const device = {
  uniqueId: 'u',
  deviceId: 'd',
  appVersion: '1',
  osVersion: '1',
  pushToken: 'none',
  platform: 'ios',
  countryCode: 'DE',
  languageCode: 'de',
};
const session = { device, user: { userId: 'ann', timezone: 'UTC', timezoneOffset: 0 } };
const capabilities = {} as Parameters<Catalogue['UserApi']['updateCapabilities']>[0];

const ARGUMENTS: Arguments = {
  AuthApi: { logout: ['token'], register: ['ann@example.com', 'de-DE', { flag: '' }] },
  AuthorsApi: { get: ['cauthortwained00000000001'] },
  ChatApi: { registerDevice: ['token'] },
  CollectionApi: { collection: ['packs'], preview: ['packs'] },
  ConversationsApi: {
    question: [question],
    quiz: [D0_QUIZ_ID],
    rate: ['question', question, true, []],
    fetchRating: ['question', question],
    fetchConversations: [[{ id: question, type: 'question' }]],
    getLatest: [0, 15],
  },
  CoupleGamesApi: {
    get: [D0_COUPLE_GAME_ID],
    view: [D0_COUPLE_GAME_ID],
    answer: [
      D0_COUPLE_GAME_ID,
      Object.keys(gameTexts.questions).map(questionId => ({
        questionId,
        correctOptionId: `${questionId}-1`,
        guessOptionIdForPartner: `${questionId}-2`,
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
    update: [{ topics: [option] }],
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
    send: [
      D0_QUIZ_ID,
      Object.values(RelationshipArea).map(area => ({ questionId: statement(area), score: 4 })),
    ],
    view: [D0_QUIZ_ID],
    editQuestion: [D0_QUIZ_ID, statement('communication'), 5],
  },
  RatingsApi: { get: ['c'], set: ['c', 5] },
  ShareApi: { backgroundImage: [encodeURIComponent('http://x.org/a.webp')] },
  TopicsApi: { get: ['communication'] },
  UserApi: {
    init: [{ ...session, settings: {}, capabilities }],
    refreshSession: [session],
    updateSettings: [{ onboardingFinished: true }],
    consent: [true],
    updateCapabilities: [capabilities],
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

test('the local service understands every operation', async () => {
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
  expect(operations).toHaveLength(96);
});
