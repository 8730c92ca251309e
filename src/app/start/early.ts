import { readRequestCache } from '@/core/cache';

/** Loads the runtime and the renderer, and begins to read the cached replies. */
async function readFoundations() {
  await import('expo');
  void readRequestCache();
  await import('react-dom/client');
}

/**
 * Runs while the browser still parses the app's other scripts. It is deferred to a microtask for a reason:
 * when an error is thrown while a script runs for the first time, even if it is caught, browsers parse the
 * whole script again to find the line. Setting up the style sheet throws one.
 */
export const foundations = Promise.resolve().then(readFoundations);
