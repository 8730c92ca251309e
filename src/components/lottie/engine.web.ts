/**
 * A copy of the file in the player's package: update it together with the player. The address must be absolute,
 * since a worker can't resolve a relative one.
 */
export const ENGINE_URL = new URL('/lottie-engine.wasm', window.location.href).href;

/** Whether the browser has stored the player's engine. It is too large to be fetched for a greeting. */
export const isPlayerStored = () =>
  fetch(ENGINE_URL, { cache: 'only-if-cached', mode: 'same-origin' }).then(
    ({ ok }) => ok,
    () => false,
  );
