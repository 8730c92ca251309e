import { store } from '@/core/store';

import { startCore } from './startCore';

let start: Promise<void> | undefined;
let isReady = false;

/** The first call starts the foundations, later ones wait for the same start. */
export const beginCore = () =>
  (start ??= startCore(store.getState().profile.locale?.languageTag).then(() => {
    isReady = true;
  }));

export const isCoreReady = () => isReady;

/** Whoever draws the app anew starts it anew. */
export function endCore() {
  start = undefined;
  isReady = false;
}
