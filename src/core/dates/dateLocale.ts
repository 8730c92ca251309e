import type { Locale } from 'date-fns';
import { de } from 'date-fns/locale/de';
import { enUS } from 'date-fns/locale/en-US';
import { fr } from 'date-fns/locale/fr';

import { SupportedLanguages } from '@contract/profile';

/** Read inside functions, because the bundler loads each locale where it is first used. */
const locales: { readonly [languageTag: string]: (() => Locale) | undefined } = {
  [SupportedLanguages.English]: () => enUS,
  [SupportedLanguages.French]: () => fr,
  [SupportedLanguages.German]: () => de,
};

/** None for a tag the app doesn't speak; dates are then written in English. */
export const dateLocale = (languageTag: string | undefined): Locale | undefined =>
  languageTag ? locales[languageTag]?.() : undefined;
