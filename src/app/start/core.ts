import { store } from '@/core/store';

import { startCore } from './startCore';

interface Start {
  isReady: boolean;
  whenReady: Promise<void>;
}

let current: Start | undefined;

function begin(): Start {
  const start: Start = {
    isReady: false,
    whenReady: startCore(store.getState().profile.locale?.languageTag).then(() => {
      start.isReady = true;
    }),
  };
  return start;
}

/** The first call starts the foundations, later ones wait for the same start. */
export const beginCore = () => (current ??= begin()).whenReady;

export const isCoreReady = () => current?.isReady ?? false;

/** Whoever draws the app anew starts it anew. */
export const endCore = () => {
  current = undefined;
};
