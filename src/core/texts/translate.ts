import { SupportedLanguages } from '@contract/profile';

import type { TextTable } from './tables';
import type { TextKey } from './textKeys';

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
