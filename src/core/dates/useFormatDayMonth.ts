import { format } from 'date-fns/format';
import { useCallback } from 'react';

import { logError } from '@/core/logging';

import type { DateInput } from './calendarDays';
import { dateLocale } from './dateLocale';
import { useUserLocale } from './useUserLocale';

/** Writes the day and the short month, as "17 Dec", in the language of the profile. */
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
