import { SupportedLanguages } from '@contract/profile';

import type enUS from './en-US.json';

// An import at the top would read all three at every start.
const sources: { readonly [language: string]: (() => typeof enUS) | undefined } = {
  [SupportedLanguages.English]: () => require('./en-US.json'),
  [SupportedLanguages.French]: () => require('./fr-FR.json'),
  [SupportedLanguages.German]: () => require('./de-DE.json'),
};

/** Loads the texts on the first call. */
export const sourceOf = (language: string) => sources[language]?.();

/** Phones have all of them; only browsers have to load them. */
export const loadTexts = (_language: SupportedLanguages): Promise<unknown> | undefined => undefined;
