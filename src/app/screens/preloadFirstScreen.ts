import { getSetting } from '@/core/settings';
import { RouteNames } from '@/navigation/routes/routeNames';

import { preloadScreens } from './preloadScreens';

let firstScreen: Promise<unknown> | undefined;

/** Its code can load while the app starts. */
export function preloadFirstScreen() {
  const isOnboarded = getSetting('onboardingFinished');
  firstScreen = preloadScreens([isOnboarded ? RouteNames.TodayStack : RouteNames.AppOnboarding]);
}

/** Until then there is nothing to draw; what is around it is drawn together with it, once. */
export const whenFirstScreenIsLoaded = async () => void (await firstScreen);
