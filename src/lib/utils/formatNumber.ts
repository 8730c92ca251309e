import { getLocales } from 'expo-localization';

const separator = getLocales()[0]?.digitGroupingSeparator ?? ',';

/** Groups the digits of a whole number as the device does. */
export const formatNumber = (n: number): string =>
  String(n).replace(/\B(?=(\d{3})+$)/g, () => separator);
