import { SupportedLanguages } from '@contract/profile';

import type enUS from './en-US.json';

export interface TextGroup {
  readonly [key: string]: string | TextGroup;
}

/** The texts of a language by their keys, each a path through groups. */
export interface TextTable {
  get: (key: string) => string | undefined;
}

// An import at the top would read all three at every start.
const sources: { readonly [language: string]: (() => typeof enUS) | undefined } = {
  [SupportedLanguages.English]: () => require('./en-US.json'),
  [SupportedLanguages.French]: () => require('./fr-FR.json'),
  [SupportedLanguages.German]: () => require('./de-DE.json'),
};

/** Read when they are first asked for. */
export const textsOf = (language: string): TextGroup => sources[language]?.() ?? {};

const find = (texts: TextGroup, key: string) =>
  key
    .split('.')
    .reduce<string | TextGroup | undefined>(
      (found, name) => (typeof found === 'object' ? found[name] : undefined),
      texts,
    );

export const textTable = (language: string): TextTable => ({
  get(key) {
    const text = find(textsOf(language), key);
    return typeof text === 'string' ? text : undefined;
  },
});
