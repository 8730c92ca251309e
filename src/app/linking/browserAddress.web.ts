import {
  getStateFromPath,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';

import { getSetting } from '@/core/settings';
import { dev } from '@/lib/config';
import { RouteNames } from '@/navigation/routes';

import { paths } from './paths';

const first = getSetting('onboardingFinished') ? 'AppWithDrawer' : RouteNames.AppOnboarding;

/** Keeps the address in step with the screen, so that a reload comes back to it. */
export const browserAddress: LinkingOptions<ParamListBase> | undefined = {
  // The address of this page itself; there is no other.
  prefixes: [],
  // Most starts open the first screen, which needs no search through all addresses.
  getStateFromPath: (path, options) => (path === '/' ? undefined : getStateFromPath(path, options)),
  config: paths({ hasDrawer: dev(), first }),
};
