import type { Locale } from 'date-fns';
import { format } from 'date-fns/format';
import { formatDistanceStrict } from 'date-fns/formatDistanceStrict';
import { de } from 'date-fns/locale/de';
import { enUS } from 'date-fns/locale/en-US';
import { fr } from 'date-fns/locale/fr';
import { useCallback } from 'react';

import { logError } from '@/core/logging';
import { findBestAvailableLanguage, getCurrentLocale } from '@/core/texts';
import { capitalise } from '@/lib/utils';
import { SupportedLanguages } from '@contract/profile';

import { nowDate, type DateInput, compensateOffset } from './calendarDays';
import { useUserLocale } from './useUserLocale';

export const DateFormat = {
  /** Dec 17, 2026 */
  ShortDayMonthFormat: 'PP',
  /** December 17th, 2026 */
  DayMonthYearFormat: 'PPP',
  /** December ‘26 */
  MonthShortYearFormat: 'MMMM ‘yy',
} as const;

/** Writes dates in the user's language, by a named format or a pattern of date-fns; an empty one gives no text. */
export const useDateFormat = () => {
  const { languageTag } = useUserLocale();
  return useCallback(
    (pattern: string, date: DateInput = nowDate()): string =>
      pattern && format(date, pattern, { locale: dateLocale(languageTag) }),
    [languageTag],
  );
};

/** Writes the day and the short month, as "17 Dec", in the user's language. */
export const useFormatDayMonth = () => {
  const { languageTag } = useUserLocale();
  return useCallback(
    (date: DateInput): string => {
      const locale = dateLocale(languageTag);
      if (languageTag && !locale) {
        logError(new Error(`No date locale for ${languageTag}`), 'could not formate day month');
        return new Date(date).toDateString();
      }
      return format(date, 'd MMM', { locale });
    },
    [languageTag],
  );
};

/** The language of the text around a date. */
const textLocale = () => dateLocale(getCurrentLocale() ?? findBestAvailableLanguage());

/**
 * How far a picked day is away, as "In 3 days". Picked days are in UTC, so the other time is moved there: in local time,
 * tomorrow would be "in 23 hours" on the day on which summer time begins.
 */
export function distanceFromNow(date: DateInput, base: DateInput = nowDate()): string {
  const local = new Date(base);
  const inUtc = local.getTime() - local.getTimezoneOffset() * 60_000;
  return capitalise(formatDistanceStrict(date, inUtc, { addSuffix: true, locale: textLocale() }));
}

/** The month of a picked day, as "Dec". */
export const getMonthAbbreviation = (date: DateInput): string =>
  format(compensateOffset(date), 'LLL', { locale: textLocale() });

/** Functions, so that the bundler loads each locale only when it is used. */
const locales: { readonly [languageTag: string]: (() => Locale) | undefined } = {
  [SupportedLanguages.English]: () => enUS,
  [SupportedLanguages.French]: () => fr,
  [SupportedLanguages.German]: () => de,
};

/** Undefined for an unsupported language. Dates are then in English. */
const dateLocale = (languageTag: string | undefined): Locale | undefined =>
  languageTag ? locales[languageTag]?.() : undefined;
