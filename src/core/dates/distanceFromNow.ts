import { formatDistanceStrict } from 'date-fns/formatDistanceStrict';

import { findBestAvailableLanguage } from '@/core/texts';
import { capitalise } from '@/lib/utils';

import { compensateOffset, nowDate, type DateInput } from './calendarDays';
import { dateLocale } from './dateLocale';

/** How far a picked day is away, as "In 3 days", in the language of the device. */
export const distanceFromNow = (date: DateInput, base: DateInput = nowDate()): string =>
  capitalise(
    formatDistanceStrict(compensateOffset(date), base, {
      addSuffix: true,
      locale: dateLocale(findBestAvailableLanguage()),
    }),
  );
