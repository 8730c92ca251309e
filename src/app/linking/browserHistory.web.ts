import {
  getStateFromPath,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';

import { pageEntries } from '@/components/pagers/useWayBack.web';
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

/** Not in the types yet. */
type NavigateEvent = Event & { navigationType: string; userInitiated: boolean };

const { navigation } = window as unknown as { navigation?: EventTarget };

/** Every open modal closes with Escape. */
const closesModal = () =>
  !document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', cancelable: true }));

/**
 * The browser's way back closes an open modal, as a phone's does, and leaves the screen where it is; else it leads to
 * the page before.
 */
export function handleWayBack() {
  pageEntries.listen();
  navigation?.addEventListener('navigate', event => {
    const { navigationType, userInitiated } = event as NavigateEvent;
    if (navigationType === 'traverse' && userInitiated && closesModal()) event.preventDefault();
  });
}
