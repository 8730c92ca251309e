import { accountRoutes } from './people/account';
import { bookmarkRoutes } from './library/bookmarks';
import { challengeRoutes } from './challenges';
import { chatRoutes } from './couple/chat';
import { collectionRoutes } from './library/collections';
import { conversationRatingRoutes } from './conversations/conversationRatings';
import { conversationRoutes } from './conversations/conversations';
import { crmRoutes } from './people/crm';
import { exerciseRoutes } from './conversations/exercises';
import { exploreRoutes } from './library/explore';
import { feedbackRoutes } from './people/feedback';
import { gameRoutes } from './conversations/games';
import { nudgeRoutes } from './couple/nudges';
import { onboardingRoutes } from './people/onboarding';
import { pairingRoutes } from './couple/pairing';
import { photoRoutes } from './people/photos';
import { profileRoutes } from './people/profile';
import { progressRoutes } from './progress';
import { questionPackRoutes } from './conversations/questionPacks';
import { questionRoutes } from './conversations/questions';
import { quizRoutes } from './conversations/quizzes';
import { recommendationRoutes } from './library/recommendations';
import { specialDateRoutes } from './couple/specialDates';
import { todayRoutes } from './today';
import { userRoutes } from './people/user';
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
