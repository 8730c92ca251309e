import { getSetting } from '@/core/settings';
import { RouteNames } from '@/navigation/routes/routeNames';

import { SplashOverlay } from '../splash/SplashCover';
import { loadApp } from './loadApp';
import { loadScreen } from './loadScreen';
import { preloadScreens } from './preloadScreens';

/** Until then there is nothing to draw; what is around it is drawn together with it, once. */
export const loadFirstScreen = () =>
  getSetting('onboardingFinished')
    ? Promise.allSettled([
        loadScreen(loadApp),
        SplashOverlay.load(),
        preloadScreens([RouteNames.TodayStack]),
      ])
    : preloadScreens([RouteNames.AppOnboarding]);
