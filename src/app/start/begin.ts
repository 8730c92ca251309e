/** Phones expect the app to be registered as soon as its scripts have run. */
export const begin = (start: () => void) => start();
