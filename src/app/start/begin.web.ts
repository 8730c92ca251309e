import { drawFirst } from '@/core/requests';
import { sleep } from '@/lib/utils';

import { prepare } from '../prepare';
import { beginCore } from './core';
import { followBuild } from './followBuild';

/** Longer than that, and users are shown that they have to wait. */
const PATIENCE_MS = 100;

const LONGEST_DRAWING_MS = 2000;

/** Until the page shows what the app puts into it. A page in the background draws nothing. */
const firstFrame = () =>
  new Promise<void>(resolve => {
    const observer = new MutationObserver(() => {
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(resolve));
    });
    observer.observe(document.getElementById('root')!, { childList: true });
    setTimeout(resolve, LONGEST_DRAWING_MS);
  });

/** The first frame is the app itself, unless its foundations take their time. */
async function start(register: () => void) {
  // Without it, nothing can be loaded later.
  await import('expo');
  prepare();
  followBuild();
  const whenReady = Promise.race([beginCore(), sleep(PATIENCE_MS)]);
  // What draws is read while the browser's stores answer.
  await import('react-dom/client');
  await whenReady;
  register();
  drawFirst(firstFrame());
}

/**
 * For every error thrown while the scripts still run, caught or not, the browser reads all of them once more
 * to find its line; the style sheet's first rules throw one. So the app begins right after.
 */
export const begin = (register: () => void) => queueMicrotask(() => void start(register));
