import type { Route } from '../http/route';
import { challengeRoutes } from './challenges';
import { conversationRatingRoutes, conversationRoutes } from './conversations/conversations';
import { exerciseRoutes } from './conversations/exercises';
import { gameRoutes } from './conversations/games';
import { questionPackRoutes } from './conversations/questionPacks';
import { questionRoutes } from './conversations/questions';
import { quizRoutes } from './conversations/quizzes';
import { chatRoutes } from './couple/chat';
import { nudgeRoutes } from './couple/nudges';
import { pairingRoutes } from './couple/pairing';
import { specialDateRoutes } from './couple/specialDates';
import { bookmarkRoutes } from './library/bookmarks';
import { collectionRoutes } from './library/collections';
import { exploreRoutes } from './library/explore';
import { recommendationRoutes } from './library/recommendations';
import { accountRoutes } from './people/account';
import { crmRoutes } from './people/crm';
import { feedbackRoutes } from './people/feedback';
import { onboardingRoutes } from './people/onboarding';
import { photoRoutes } from './people/photos';
import { profileRoutes } from './people/profile';
import { userRoutes } from './people/user';
import { progressRoutes } from './progress';
import { todayRoutes } from './today';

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
