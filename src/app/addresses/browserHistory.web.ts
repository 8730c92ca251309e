import {
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';

import { watchHistory as watch } from '@/core/hooks/backButton.web';
import { getSetting } from '@/core/settings';
import { RouteNames } from '@/navigation/routes';

import { TABS } from '../navigators/routeTree';
import { forBothNavigators, withoutDrawer } from './drawerRoute';
import { isTab, paths } from './paths';
import { fromText, toText } from './storedScreens';

const first = getSetting('onboardingFinished') ? 'AppWithDrawer' : RouteNames.AppOnboarding;

let isStarting = true;

const storedScreens = () => (window.history.state as { screens?: string } | null)?.screens;
let screens = storedScreens();
let shown: NavigationState | undefined;

/** Each entry of the browser's history keeps the screens below its own, which the address doesn't mention. */
export const rememberScreens = (state?: NavigationState) => {
  shown = state;
  screens = state && toText(withoutDrawer(state));
};

/** The tabs stay open below other screens, and going back also leads through those that were selected before. */
function isTabBelow(address: string) {
  const { pathname } = new URL(address);
  const path = shown && browserAddress?.getPathFromState?.(shown, browserAddress.config);
  return isTab(pathname) && path?.split('?')[0] !== pathname;
}

export const watchHistory = () => watch({ describe: () => ({ screens }), isBelow: isTabBelow });

type Options = Parameters<typeof getStateFromPath>[1];

/** Ignores stored screens with another address, as an older version of the app may have stored them. */
function restoreScreens(path: string, options: Options) {
  const text = storedScreens();
  if (!text) return undefined;
  const state = fromText(text);
  // Browsers encode a few characters more, such as apostrophes.
  const { pathname, search } = new URL(getPathFromState(state, options), window.location.href);
  return pathname + search === path ? state : undefined;
}

type State = PartialState<NavigationState>;

const ALWAYS_OPEN: readonly string[] = ['AppWithDrawer', RouteNames.App, RouteNames.Tabs, ...TABS];

/** With the keys that they have now, the tabs stay as they are. Otherwise the whole app would be mounted anew. */
const keepMounted = (state: State, now?: State | NavigationState): State => ({
  ...state,
  routes: state.routes.map(route => {
    if (!ALWAYS_OPEN.includes(route.name)) return route;
    const open = now?.routes.find(({ name }) => name === route.name);
    return {
      ...route,
      key: open?.key,
      state: route.state && keepMounted(route.state, open?.state),
    };
  }),
});

/** Keeps the address in sync with the screen, so that a reload returns to it. */
export const browserAddress: LinkingOptions<ParamListBase> | undefined = {
  // The app handles no other addresses than those of this page.
  prefixes: [],
  getStateFromPath(path, options) {
    // Most starts open the first screen, which needs no search through all addresses.
    const isFirstScreen = isStarting && path === '/';
    isStarting = false;
    if (isFirstScreen) return undefined;
    const state = restoreScreens(path, options) ?? getStateFromPath(path, options);
    return state && keepMounted(forBothNavigators(state), shown);
  },
  getPathFromState: (state, options) => getPathFromState(withoutDrawer(state), options),
  config: paths(first),
};
