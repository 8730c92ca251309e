import type { Locale } from 'expo-localization';
import { runInThisContext } from 'node:vm';

/** The language and region that a device reports. */
export const aLocale = (changes: Partial<Locale> = {}): Locale => ({
  languageTag: 'en-US',
  languageCode: 'en',
  languageScriptCode: 'Latn',
  regionCode: 'US',
  languageRegionCode: 'US',
  currencyCode: 'USD',
  currencySymbol: '$',
  languageCurrencyCode: 'USD',
  languageCurrencySymbol: '$',
  decimalSeparator: '.',
  digitGroupingSeparator: ',',
  textDirection: 'ltr',
  measurementSystem: 'us',
  temperatureUnit: 'fahrenheit',
  ...changes,
});

// Jest gives tests a copy of `process.env`, but `Date` reads the time zone from the real one.
const environment = runInThisContext('process.env') as NodeJS.ProcessEnv;
const original = environment.TZ;

/** Moves the tests of this file to another time zone. */
export const setTimeZone = (zone: string): void => {
  environment.TZ = zone;
};

afterAll(() => {
  if (original === undefined) delete environment.TZ;
  else environment.TZ = original;
});
