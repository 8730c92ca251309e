import type { Locale } from 'expo-localization';
import { runInThisContext } from 'node:vm';

/** What a device tells of its language and region. */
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

// Tests see a copy of the environment, which the clock doesn't read; this is the one of the process.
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
