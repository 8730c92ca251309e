import { accountRoutes } from './account';
import { bookmarkRoutes } from './bookmarks';
import { challengeRoutes } from './challenges';
import { chatRoutes } from './chat';
import { collectionRoutes } from './collections';
import { conversationRatingRoutes } from './conversationRatings';
import { conversationRoutes } from './conversations';
import { crmRoutes } from './crm';
import { exerciseRoutes } from './exercises';
import { exploreRoutes } from './explore';
import { feedbackRoutes } from './feedback';
import { gameRoutes } from './games';
import { nudgeRoutes } from './nudges';
import { onboardingRoutes } from './onboarding';
import { pairingRoutes } from './pairing';
import { photoRoutes } from './photos';
import { profileRoutes } from './profile';
import { progressRoutes } from './progress';
import { questionPackRoutes } from './questionPacks';
import { questionRoutes } from './questions';
import { quizRoutes } from './quizzes';
import { recommendationRoutes } from './recommendations';
import { specialDateRoutes } from './specialDates';
import { todayRoutes } from './today';
import { userRoutes } from './user';
import type { Route } from '../http/route';

export const routes: Route[] = [
  ...accountRoutes,
  ...bookmarkRoutes,
  ...challengeRoutes,
  ...chatRoutes,
  ...collectionRoutes,
  ...conversationRatingRoutes,
  ...conversationRoutes,
  ...crmRoutes,
  ...exerciseRoutes,
  ...exploreRoutes,
  ...feedbackRoutes,
  ...gameRoutes,
  ...nudgeRoutes,
  ...onboardingRoutes,
  ...pairingRoutes,
  ...photoRoutes,
  ...profileRoutes,
  ...progressRoutes,
  ...questionPackRoutes,
  ...questionRoutes,
  ...quizRoutes,
  ...recommendationRoutes,
  ...specialDateRoutes,
  ...todayRoutes,
  ...userRoutes,
];
