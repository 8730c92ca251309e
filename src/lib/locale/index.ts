import { getCalendars, getLocales } from 'expo-localization';

export { getLanguageCode } from './languageCode';

export const getCountryCode = (): string | undefined => getLocales()[0]?.regionCode ?? undefined;

/** An IANA name such as Europe/Berlin. */
export const getTimezone = (): string => getCalendars()[0]?.timeZone ?? 'UTC';

/**
 * Positive west of UTC. A preview makes the device look that many days further east, so that the
 * service answers with the content of a later day.
 */
export const getTimezoneOffsetInHours = (previewDays = 0): number =>
  previewDays ? -previewDays * 24 : new Date().getTimezoneOffset() / 60;
