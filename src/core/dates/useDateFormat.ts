import { format as formatByPattern } from 'date-fns/format';
import { useCallback } from 'react';

import { nowDate, type DateInput } from './calendarDays';
import { dateLocale } from './dateLocale';
import { useUserLocale } from './useUserLocale';

export const DateFormat = {
  /** Dec 17, 2026 */
  ShortDayMonthFormat: 'PP',
  /** December 17th, 2026 */
  DayMonthYearFormat: 'PPP',
  /** December ‘26 */
  MonthShortYearFormat: 'MMMM ‘yy',
} as const;

/** Writes dates in the language of the profile, by a named format or a pattern of date-fns; an empty one gives no text. */
export const useDateFormat = () => {
  const { languageTag } = useUserLocale();
  return useCallback(
    (format: string, date: DateInput = nowDate()): string =>
      format && formatByPattern(date, format, { locale: dateLocale(languageTag) }),
    [languageTag],
  );
};
