import { SupportedLanguages } from '@contract/profile';

import type { Texts } from './Texts';
import { sourceOf } from './textSources';

type KeyPaths<Group> = {
  [Key in keyof Group & string]: Group[Key] extends string ? Key : `${Key}.${KeyPaths<Group[Key]>}`;
}[keyof Group & string];

/** Every text of the app, as its group, a dot and its key. */
export type TextKey = KeyPaths<Texts[0]> | KeyPaths<NonNullable<Texts[1]>>;

/** Values for the placeholders, by name; a number as `count` also chooses between singular and plural. */
export interface TextOptions {
  readonly count?: number | string;
  readonly [name: string]: string | number | null | undefined;
}

export type Translate = (key: TextKey, options?: TextOptions) => string;

const isPlural = (count: number, language: string) =>
  language === SupportedLanguages.French ? Math.abs(count) > 1 : Math.abs(count) !== 1;

const PLACEHOLDER = /%\{([^}]+)\}/g;

export const makeTranslate =
  (language: string, tableOf: (language: string) => TextTable): Translate =>
  (key, options = {}) => {
    const find = (searched: string) => {
      const table = tableOf(searched);
      const plural = typeof options.count === 'number' && isPlural(options.count, searched);
      return (plural && table.get(`${key}_plural`)) || table.get(key);
    };
    const text = find(language) || find(SupportedLanguages.English) || key;
    return text.replace(PLACEHOLDER, (_, name: string) => String(options[name] ?? ''));
  };

export interface TextGroup {
  readonly [key: string]: string | TextGroup;
}

/** The texts of a language. Keys are paths, such as "group.name". */
interface TextTable {
  get: (key: string) => string | undefined;
}

export const textsOf = (language: string): TextGroup[] =>
  sourceOf(language)?.filter(texts => texts !== undefined) ?? [];

function find(texts: TextGroup, key: string) {
  const text = key
    .split('.')
    .reduce<string | TextGroup | undefined>(
      (found, name) => (typeof found === 'object' ? found[name] : undefined),
      texts,
    );
  return typeof text === 'string' ? text : undefined;
}

export const textTable = (language: string): TextTable => ({
  get(key) {
    for (const texts of textsOf(language)) {
      const text = find(texts, key);
      if (text !== undefined) return text;
    }
    return undefined;
  },
});
