import { getCalendars, getLocales } from 'expo-localization';
import { Platform } from 'react-native';

/** In browsers the library also determines formats of numbers and calendars, which would delay the start. */
export const getLanguageCode = (): string | undefined =>
  Platform.OS === 'web'
    ? navigator.languages[0]?.split('-')[0]
    : (getLocales()[0]?.languageCode ?? undefined);

/** The region of the language, as in "de-AT". On iPhones the device's region is a separate setting. */
export const getCountryCode = (): string | undefined => {
  const [first] = getLocales();
  return first?.languageRegionCode ?? first?.regionCode ?? undefined;
};

/** `Temporal` in new browsers returns the time zone quickly. The alternative delays the start. */
const clock = (globalThis as { Temporal?: { Now: { timeZoneId: () => string } } }).Temporal?.Now;

/** An IANA name such as Europe/Berlin. */
export const getTimezone = (): string =>
  clock?.timeZoneId() ?? getCalendars()[0]?.timeZone ?? 'UTC';

/**
 * Positive west of UTC. For a preview, the offset is changed by whole days, so that the service
 * answers with the content of a later day.
 */
export const getTimezoneOffsetInHours = (previewDays = 0): number =>
  previewDays ? -previewDays * 24 : new Date().getTimezoneOffset() / 60;
