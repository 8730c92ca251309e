import { FEATURE_STACKS, TABS } from '@/app/navigators/routeTree';
import { screenNames, type ScreenName } from '@/app/screens/screenNames';
import { D0_QUIZ_ID } from '@/lib/config/contentIds';
import type { RouteParams } from '@/navigation/routes/routeParams';

import { FIRST_STEPS } from '../../server/content/collections';
import { exerciseIds } from '../../server/content/exercises';
import { expertIds } from '../../server/content/experts';
import { gameIds, gameIn } from '../../server/content/game';
import { packIds } from '../../server/content/packs';
import { dailyQuestions } from '../../server/content/questions';
import { quizIds, quizIn } from '../../server/content/quiz';
import { newCouple } from './newCouple';
import { Phone } from './Phone';

const [questionId] = dailyQuestions.map(({ id }) => id) as [string];
const [, quizId] = quizIds as [string, string];
const [gameId] = gameIds as [string];
const { statements } = quizIn('en-US', quizId)!;
const { questions } = gameIn('en-US', gameId)!;

type WithParams = {
  [Name in ScreenName]: object extends RouteParams[Name] ? never : Name;
}[ScreenName];

/** For the screens that can't be opened without parameters. */
const PARAMS: Pick<RouteParams, WithParams> = {
  Quiz: { id: D0_QUIZ_ID },
  QuizResults: { id: quizId, isNew: true },
  DiscussionGuide: { id: quizId },
  QuestionDetails: { quizId, questionId: statements[0]!.id },
  ExerciseScreen: { id: exerciseIds[0]! },
  CoupleGame: { coupleGameId: gameId },
  CoupleGameSharing: { gameId },
  QuestionPack: { packId: packIds[0]! },
  PackQuestions: { packId: packIds[0]! },
  CollectionDetail: { collectionId: FIRST_STEPS },
  ExploreCategory: { categoryId: 'conflict', category: 'relationship-area', customName: '' },
  Expert: { id: expertIds[0]! },
  DailyQuestionSharing: { questionId },
  ConnectionMeterOnboardingFirst: { screen: 0 },
  ConnectionMeterOnboardingSecond: { screen: 1 },
  ConnectionMeterOnboardingThird: { screen: 2 },
  PhotoDetail: { photo: { url: 'https://example.com/photo.webp', blurHash: '' } },
};

const PARENTS = Object.entries({ Tabs: TABS, ...FEATURE_STACKS });

/** A route inside others is opened through them. */
function routeTo(name: string, params?: object): [string, object?] {
  const parent = PARENTS.find(([, children]) => (children as readonly string[]).includes(name));
  return parent ? routeTo(parent[0], { screen: name, params }) : [name, params];
}

test.each(['android', 'ios'] as const)('every screen opens on %s', async platform => {
  const { partners, storeAnn } = await newCouple();
  for (const { call } of partners) {
    await call('POST', '/questions', { questionId, message: 'The lake' });
    const responses = statements.map(({ id }) => ({ questionId: id, score: 4 }));
    await call('POST', '/quiz', { quizId, responses });
    const answers = questions.map(({ id, options: [option] }) => ({
      questionId: id,
      correctOptionId: option!.id,
      guessOptionIdForPartner: option!.id,
    }));
    await call('POST', `/coupleGames/${gameId}`, { answers });
  }

  const phone = new Phone(platform, { stored: await storeAnn() });
  await phone.reach('Today');
  for (const name of screenNames) {
    // It is for users who haven't signed in.
    if (name === 'AppOnboarding') continue;
    await phone.open(name, routeTo(name, PARAMS[name as WithParams]));
    if (name !== 'Today') await phone.goBack();
  }
});
