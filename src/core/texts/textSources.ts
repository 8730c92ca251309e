import { SupportedLanguages } from '@contract/profile';

import type { Texts } from './Texts';

// An import at the top would read all languages at every start.
const sources: { readonly [language: string]: (() => Texts) | undefined } = {
  [SupportedLanguages.English]: () => [require('./first/en-US.json'), require('./en-US.json')],
  [SupportedLanguages.French]: () => [require('./first/fr-FR.json'), require('./fr-FR.json')],
  [SupportedLanguages.German]: () => [require('./first/de-DE.json'), require('./de-DE.json')],
};

/** Loads the texts on the first call. */
export const sourceOf = (language: string) => sources[language]?.();

/** Phones have all of them; only browsers have to load them. */
export const hasAllTexts = (_language: SupportedLanguages): boolean => true;

export const loadTexts = async (_language: SupportedLanguages): Promise<void> => undefined;
