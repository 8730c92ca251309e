import engine from '@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm';

import { getPlainStore } from '@/services/storage';

/** Absolute, since a worker can't resolve a relative address. */
export const ENGINE_URL = new URL(engine, window.location.href).href;

const KEY = 'loaded-player-engine';

export const rememberEngine = () => getPlainStore().set(KEY, ENGINE_URL);

/**
 * Whether the browser has the engine, which is large, in its cache. Browsers log an error if it is missing, so they are
 * only asked if the engine was loaded before.
 */
export const isEngineStored = async () =>
  getPlainStore().getString(KEY) === ENGINE_URL &&
  fetch(ENGINE_URL, { cache: 'only-if-cached', mode: 'same-origin' }).then(
    ({ ok }) => ok,
    () => false,
  );
