import { getLocales } from 'expo-localization';

const separator = getLocales()[0]?.digitGroupingSeparator ?? ',';

/** Groups the digits of a whole number as the device does. */
export const formatNumber = (n: number): string =>
  String(n).replace(/\B(?=(\d{3})+$)/g, () => separator);

/** The epsilon lets 1.005, held as a little less, still round up. */
export const roundToDecimal = (x: number, places = 2): number => {
  const scaled = x * 10 ** places;
  return Math.round(scaled + scaled * Number.EPSILON) / 10 ** places;
};
