import { pageEntries } from '@/components/pagers/useWayBack.web';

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
