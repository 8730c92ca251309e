import { readRequestCache } from '@/core/cache';

/** What loads all else later, what draws, and what the last run kept. */
async function readFoundations() {
  await import('expo');
  void readRequestCache();
  await import('react-dom/client');
}

/**
 * Browsers run this while they still read the app's other scripts. For every error thrown while a script still
 * runs, caught or not, they read all of it once more to find its line; the style sheet's first rules throw one.
 * So it begins right after.
 */
export const foundations = Promise.resolve().then(readFoundations);
