import { SupportedLanguages } from '@contract/profile';

import deDE from './de-DE.json';
import enUS from './en-US.json';
import frFR from './fr-FR.json';

export type TextTable = ReadonlyMap<string, string>;

type Group = { readonly [key: string]: string | Group };

const flatten = (group: Group, path = ''): [string, string][] =>
  Object.entries(group).flatMap(([key, value]) =>
    typeof value === 'string' ? [[path + key, value]] : flatten(value, `${path}${key}.`),
  );

// Read inside a function, because the bundler loads each file where it is first used.
const sources: { readonly [language: string]: (() => typeof enUS) | undefined } = {
  [SupportedLanguages.English]: () => enUS,
  [SupportedLanguages.French]: () => frFR,
  [SupportedLanguages.German]: () => deDE,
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
