/** Phones tell of a long press by themselves. */
export const useLongTouch = (_list: unknown) => undefined;
