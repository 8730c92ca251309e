import { getSetting } from '@/core/settings';
import { RouteNames } from '@/navigation/routes/routeNames';

import { preloadScreens } from './preloadScreens';

/** It can load while the app starts. */
export const preloadFirstScreen = () =>
  preloadScreens([
    getSetting('onboardingFinished') ? RouteNames.TodayStack : RouteNames.AppOnboarding,
  ]);
