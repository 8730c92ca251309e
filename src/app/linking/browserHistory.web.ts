import {
  getStateFromPath,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';

import { watchHistory } from '@/components/system/backButton.web';
import { getSetting } from '@/core/settings';
import { dev } from '@/lib/config';
import { RouteNames } from '@/navigation/routes';

import { paths } from './paths';

const first = getSetting('onboardingFinished') ? 'AppWithDrawer' : RouteNames.AppOnboarding;

/** Keeps the address in sync with the screen, so that a reload returns to it. */
export const browserAddress: LinkingOptions<ParamListBase> | undefined = {
  // The app handles no other addresses than those of this page.
  prefixes: [],
  // Most starts open the first screen, which needs no search through all addresses.
  getStateFromPath: (path, options) => (path === '/' ? undefined : getStateFromPath(path, options)),
  config: paths({ hasDrawer: dev(), first }),
};

export { watchHistory };
