import { drawFirst } from '@/core/requests';
import { sleep } from '@/lib/utils';

import { prepare } from '../prepare';
import { beginCore } from './core';
import { foundations } from './early';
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
  await foundations;
  prepare();
  followBuild();
  await Promise.race([beginCore(), sleep(PATIENCE_MS)]);
  register();
  drawFirst(firstFrame());
}

export const begin = (register: () => void) => void start(register);
