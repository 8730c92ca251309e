/** Phones read what stands on the screen from top to bottom. */
export const useReadingOrder = (_list: unknown) => undefined;
