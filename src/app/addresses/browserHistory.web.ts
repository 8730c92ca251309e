import {
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';

import { watchHistory } from '@/core/hooks/backButton.web';
import { getSetting } from '@/core/settings';
import { RouteNames } from '@/navigation/routes';

import { forBothNavigators, withoutDrawer } from './drawerRoute';
import { paths } from './paths';

const first = getSetting('onboardingFinished') ? 'AppWithDrawer' : RouteNames.AppOnboarding;

let isStarting = true;

/** Keeps the address in sync with the screen, so that a reload returns to it. */
export const browserAddress: LinkingOptions<ParamListBase> | undefined = {
  // The app handles no other addresses than those of this page.
  prefixes: [],
  getStateFromPath(path, options) {
    // Most starts open the first screen, which needs no search through all addresses.
    const isFirstScreen = isStarting && path === '/';
    isStarting = false;
    const state = isFirstScreen ? undefined : getStateFromPath(path, options);
    return state && forBothNavigators(state);
  },
  getPathFromState: (state, options) => getPathFromState(withoutDrawer(state), options),
  config: paths(first),
};

export { watchHistory };
