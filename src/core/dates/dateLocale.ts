import type { Locale } from 'date-fns';
import { formatDistanceStrict } from 'date-fns/formatDistanceStrict';
import { de } from 'date-fns/locale/de';
import { enUS } from 'date-fns/locale/en-US';
import { fr } from 'date-fns/locale/fr';

import { findBestAvailableLanguage } from '@/core/texts';
import { capitalise } from '@/lib/utils';
import { SupportedLanguages } from '@contract/profile';

import { compensateOffset, type DateInput, nowDate } from './calendarDays';

/** How far a picked day is away, as "In 3 days", in the language of the device. */
export const distanceFromNow = (date: DateInput, base: DateInput = nowDate()): string =>
  capitalise(
    formatDistanceStrict(compensateOffset(date), base, {
      addSuffix: true,
      locale: dateLocale(findBestAvailableLanguage()),
    }),
  );

/** Read inside functions, because the bundler loads each locale where it is first used. */
const locales: { readonly [languageTag: string]: (() => Locale) | undefined } = {
  [SupportedLanguages.English]: () => enUS,
  [SupportedLanguages.French]: () => fr,
  [SupportedLanguages.German]: () => de,
};

/** None for a tag the app doesn't speak; dates are then written in English. */
export const dateLocale = (languageTag: string | undefined): Locale | undefined =>
  languageTag ? locales[languageTag]?.() : undefined;
