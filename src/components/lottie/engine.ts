import engine from '@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm';

/** Absolute, since a worker can't resolve a relative address. */
export const ENGINE_URL = new URL(engine, window.location.href).href;

/** Whether the browser has the engine, which is large, in its cache. */
export const isEngineStored = () =>
  fetch(ENGINE_URL, { cache: 'only-if-cached', mode: 'same-origin' }).then(
    ({ ok }) => ok,
    () => false,
  );
