import {
  getStateFromPath,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';

import { pageEntries } from '@/components/pagers/useBackButton.web';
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

/** The Navigation API is missing in TypeScript's types. */
type NavigateEvent = Event & { navigationType: string; userInitiated: boolean };

const { navigation } = window as unknown as { navigation?: EventTarget };

/** Presses Escape, which closes an open modal. Returns whether there was one. */
const closesModal = () =>
  !document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', cancelable: true }));

/**
 * The browser's back button closes an open modal and stays on the screen, as on phones. Without a
 * modal it goes to the previous page.
 */
export function handleBackButton() {
  pageEntries.listen();
  navigation?.addEventListener('navigate', event => {
    const { navigationType, userInitiated } = event as NavigateEvent;
    if (navigationType === 'traverse' && userInitiated && closesModal()) event.preventDefault();
  });
}
