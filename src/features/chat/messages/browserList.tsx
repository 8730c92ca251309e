/** Phones measure list rows quickly, so they need no cell of their own. */
export const ListCell = undefined;

/** Phones read the screen from top to bottom. */
export const useReadingOrder = (_list: unknown) => undefined;

/** Phones report long presses themselves. */
export const useLongTouch = (_list: unknown) => undefined;
