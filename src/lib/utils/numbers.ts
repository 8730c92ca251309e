/** The epsilon lets 1.005, held as a little less, still round up. */
export const roundToDecimal = (x: number, places = 2): number => {
  const scaled = x * 10 ** places;
  return Math.round(scaled + scaled * Number.EPSILON) / 10 ** places;
};
