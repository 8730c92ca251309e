import { getSetting } from '@/core/settings';
import { loadCurrentTexts } from '@/core/texts';
import { RouteNames } from '@/navigation/routes/routeNames';

import { canGreet } from '../splash/greeting';
import { SplashOverlay } from '../splash/Splash';
import { lazyScreen, preloadScreens } from './lazyScreen';

/** All that signed-in users see. */
export const AppWithDrawer = lazyScreen(
  () => import('../navigators/AppWithDrawer').then(module => module.AppWithDrawer),
  loadCurrentTexts,
);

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
        AppWithDrawer.load(),
        loadGreeting(),
        preloadScreens([RouteNames.TodayStack]),
      ])
    : preloadScreens([RouteNames.AppOnboarding]);
