/** Phones measure the cells of a list for next to nothing. */
export const ListCell = undefined;

/** They read what stands on the screen from top to bottom. */
export const useReadingOrder = (_list: unknown) => undefined;

/** They tell of a long press by themselves. */
export const useLongTouch = (_list: unknown) => undefined;
