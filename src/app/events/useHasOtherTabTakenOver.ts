/** Only browsers run the app more than once. */
export const useHasOtherTabTakenOver = () => false;
