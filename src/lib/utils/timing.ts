export const sleep = (ms: number): Promise<void> => new Promise(resolve => setTimeout(resolve, ms));

// Safari has no idle callbacks, so there it is the next task.
const whenIdle = (fn: () => void) =>
  'requestIdleCallback' in globalThis
    ? requestIdleCallback(() => fn(), { timeout: 1000 })
    : setTimeout(fn);

/** Runs `fn` after the delay, once the screen has come to rest. The handle cancels the delay. */
export const runLater = (fn: () => void, ms = 500): ReturnType<typeof setTimeout> =>
  setTimeout(() => whenIdle(fn), ms);

/** For calls to the platform that may never answer. The label tells readers which one waits. */
export const promiseTimeout = <T, F = T>(
  promise: Promise<T>,
  fallback: F,
  _label: string,
  ms = 3500,
): Promise<T | F> => Promise.race([promise, sleep(ms).then(() => fallback)]);
