import { getCalendars, getLocales } from 'expo-localization';
import { Platform } from 'react-native';

/** In browsers the library would also work out how numbers and calendars look, which takes long at the start. */
export const getLanguageCode = (): string | undefined =>
  Platform.OS === 'web'
    ? navigator.languages[0]?.split('-')[0]
    : (getLocales()[0]?.languageCode ?? undefined);

/** The one of the language, as in "de-AT"; the region of iPhones is a setting apart. */
export const getCountryCode = (): string | undefined => {
  const [first] = getLocales();
  return first?.languageRegionCode ?? first?.regionCode ?? undefined;
};

/** New browsers know the time zone by itself; others work out a whole calendar first, which takes long at the start. */
const clock = (globalThis as { Temporal?: { Now: { timeZoneId: () => string } } }).Temporal?.Now;

/** An IANA name such as Europe/Berlin. */
export const getTimezone = (): string =>
  clock?.timeZoneId() ?? getCalendars()[0]?.timeZone ?? 'UTC';

/**
 * Positive west of UTC. A preview makes the device look that many days further east, so that the
 * service answers with the content of a later day.
 */
export const getTimezoneOffsetInHours = (previewDays = 0): number =>
  previewDays ? -previewDays * 24 : new Date().getTimezoneOffset() / 60;
