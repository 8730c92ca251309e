import { sourceOf } from './textSources';

export interface TextGroup {
  readonly [key: string]: string | TextGroup;
}

/** The texts of a language by their keys, each a path through groups. */
export interface TextTable {
  get: (key: string) => string | undefined;
}

export const textsOf = (language: string): TextGroup => sourceOf(language) ?? {};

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
