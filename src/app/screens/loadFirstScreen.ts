import { loadWithTexts } from '@/core/lazyParts';
import { getSetting } from '@/core/settings';
import { RouteNames } from '@/navigation/routes/routeNames';

import { canGreet } from '../splash/greeting';
import { SplashOverlay } from '../splash/Splash';
import { loadScreen, preloadScreens } from './loadScreen';

/** All that signed-in users see. */
export const loadApp = () =>
  import('../navigators/AppWithDrawer').then(module => module.AppWithDrawer);

const loadGreeting = async () => {
  if (await canGreet()) await SplashOverlay.load();
};

/**
 * Loads all code of the first screen. Nothing is rendered before, so that the screen and
 * everything around it are drawn at once.
 */
export const loadFirstScreen = () =>
  getSetting('onboardingFinished')
    ? Promise.allSettled([
        loadScreen(loadApp, loadWithTexts),
        loadGreeting(),
        preloadScreens([RouteNames.TodayStack]),
      ])
    : preloadScreens([RouteNames.AppOnboarding]);
