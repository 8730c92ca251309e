import { getSetting } from '@/core/settings';
import { RouteNames } from '@/navigation/routes/routeNames';

import { SplashOverlay } from '../splash/SplashCover';
import { loadApp } from './loadApp';
import { loadScreen } from './loadScreen';
import { preloadScreens } from './preloadScreens';

let firstScreen: Promise<unknown> | undefined;

/** Its code can load while the app starts. */
export function preloadFirstScreen() {
  const isOnboarded = getSetting('onboardingFinished');
  firstScreen = isOnboarded
    ? Promise.allSettled([
        loadScreen(loadApp),
        SplashOverlay.load(),
        preloadScreens([RouteNames.TodayStack]),
      ])
    : preloadScreens([RouteNames.AppOnboarding]);
}

/** Until then there is nothing to draw; what is around it is drawn together with it, once. */
export const whenFirstScreenIsLoaded = async () => void (await firstScreen);
