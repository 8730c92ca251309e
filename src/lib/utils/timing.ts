export const sleep = (ms: number): Promise<void> => new Promise(resolve => setTimeout(resolve, ms));

// Safari has no idle callbacks, so there `fn` runs in the next task.
const whenIdle = (fn: () => void) =>
  'requestIdleCallback' in globalThis
    ? requestIdleCallback(() => fn(), { timeout: 1000 })
    : setTimeout(fn);

/** Runs `fn` after the delay, when the main thread is idle. `clearTimeout` cancels it during the delay. */
export const runLater = (fn: () => void, ms = 500): ReturnType<typeof setTimeout> =>
  setTimeout(() => whenIdle(fn), ms);

/** For platform calls that may never return. `label` names the call in the code and isn't used. */
export const promiseTimeout = <T, F = T>(
  promise: Promise<T>,
  fallback: F,
  _label: string,
  ms = 3500,
): Promise<T | F> => Promise.race([promise, sleep(ms).then(() => fallback)]);
