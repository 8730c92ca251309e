import engine from '@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm';

/** Absolute, since a worker can't resolve a relative address. */
export const ENGINE_URL = new URL(engine, window.location.href).href;

/** Whether the browser has stored the player's engine. It is too large to be fetched for a greeting. */
export const isPlayerStored = () =>
  fetch(ENGINE_URL, { cache: 'only-if-cached', mode: 'same-origin' }).then(
    ({ ok }) => ok,
    () => false,
  );
