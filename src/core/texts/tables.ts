import { SupportedLanguages } from '@contract/profile';

import type enUS from './en-US.json';

export type TextTable = ReadonlyMap<string, string>;

interface Group {
  readonly [key: string]: string | Group;
}

const flatten = (group: Group, path = ''): [string, string][] =>
  Object.entries(group).flatMap(([key, value]) =>
    typeof value === 'string' ? [[path + key, value]] : flatten(value, `${path}${key}.`),
  );

// An import at the top would read all three at every start.
const sources: { readonly [language: string]: (() => typeof enUS) | undefined } = {
  [SupportedLanguages.English]: () => require('./en-US.json'),
  [SupportedLanguages.French]: () => require('./fr-FR.json'),
  [SupportedLanguages.German]: () => require('./de-DE.json'),
};

const loaded = new Map<string, TextTable>();

/** The texts of a language, read when it is first asked for. */
export const textTable = (language: string): TextTable => {
  const known = loaded.get(language);
  if (known) return known;
  const source = sources[language];
  const table = new Map(source ? flatten(source()) : []);
  loaded.set(language, table);
  return table;
};
