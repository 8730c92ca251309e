/**
 * For every error thrown while the scripts still run, caught or not, the browser reads all of them once more
 * to find its line; the style sheet's first rules throw one. So the app begins right after.
 */
export const begin = (start: () => void) => queueMicrotask(start);
