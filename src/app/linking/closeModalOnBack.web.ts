type HistoryEntry = { index: number };

/** Not in every browser yet, nor in the types. */
type NavigationApi = EventTarget & { currentEntry: HistoryEntry };

const { navigation } = window as unknown as { navigation?: NavigationApi };

const isTaken = () =>
  !document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', cancelable: true }));

/**
 * The browser's way back closes an open modal, as a phone's does, and leaves the screen where it is.
 * Returns what ends it.
 */
export function closeModalOnBack() {
  let before = navigation?.currentEntry.index ?? 0;
  let isReturning = false;

  const remember = (event: Event) => {
    before = (event as Event & { from: HistoryEntry }).from.index;
  };
  const onPopState = (event: PopStateEvent) => {
    if (isReturning) {
      isReturning = false;
      event.stopImmediatePropagation();
    } else if (isTaken()) {
      isReturning = true;
      event.stopImmediatePropagation();
      window.history.go(navigation ? before - navigation.currentEntry.index : 1);
    }
  };

  navigation?.addEventListener('currententrychange', remember);
  // Before the navigation hears of it.
  window.addEventListener('popstate', onPopState, { capture: true });
  return () => {
    navigation?.removeEventListener('currententrychange', remember);
    window.removeEventListener('popstate', onPopState, { capture: true });
  };
}
