import { delayRequestsUntil } from '@/core/requests';
import { sleep } from '@/lib/utils';

import { adaptToBrowser } from '../browsers';
import { beginCore } from './core';
import { foundations } from './early';
import { prepare } from './prepare';

/** If the start takes longer than this, a loading screen is shown first. */
const LOADING_SCREEN_AFTER_MS = 100;

const MAX_DRAWING_MS = 2000;

/**
 * Resolves when the browser has drawn the app for the first time. A page in the background
 * draws nothing, hence the time limit.
 */
const firstFrame = () =>
  new Promise<void>(resolve => {
    const observer = new MutationObserver(() => {
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(resolve));
    });
    observer.observe(document.getElementById('root')!, { childList: true });
    setTimeout(resolve, MAX_DRAWING_MS);
  });

/** Waits for the start, so that the first frame shows the app itself and no loading screen. */
async function start(register: () => void) {
  await foundations;
  prepare();
  adaptToBrowser();
  await Promise.race([beginCore(), sleep(LOADING_SCREEN_AFTER_MS)]);
  register();
  delayRequestsUntil(firstFrame());
}

export const begin = (register: () => void) => void start(register);
