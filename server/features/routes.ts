import { accountRoutes } from './account';
import { chatRoutes } from './chat';
import { conversationRatingRoutes } from './conversationRatings';
import { conversationRoutes } from './conversations';
import { crmRoutes } from './crm';
import { onboardingRoutes } from './onboarding';
import { pairingRoutes } from './pairing';
import { photoRoutes } from './photos';
import { profileRoutes } from './profile';
import { progressRoutes } from './progress';
import { questionRoutes } from './questions';
import { recommendationRoutes } from './recommendations';
import { todayRoutes } from './today';
import { userRoutes } from './user';
import type { Route } from '../http/route';

export const routes: Route[] = [
  ...accountRoutes,
  ...chatRoutes,
  ...conversationRatingRoutes,
  ...conversationRoutes,
  ...crmRoutes,
  ...onboardingRoutes,
  ...pairingRoutes,
  ...photoRoutes,
  ...profileRoutes,
  ...progressRoutes,
  ...questionRoutes,
  ...recommendationRoutes,
  ...todayRoutes,
  ...userRoutes,
];
