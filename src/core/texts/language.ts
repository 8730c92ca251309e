import { SupportedLanguages } from '@contract/profile';

import { textTable } from './tables';
import { makeTranslate, type Translate } from './translate';

let current: SupportedLanguages | undefined;
let translate = makeTranslate(SupportedLanguages.English, textTable);
const listeners = new Set<() => void>();

export const getCurrentLocale = (): SupportedLanguages | undefined => current;

/** A new function with every switch of the language, the same one until then. */
export const getTranslate = (): Translate => translate;

export const onLanguageSwitch = (listener: () => void): (() => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/** Redraws every component that shows texts. The outside services follow in `changeLanguage`. */
export const switchTexts = (language: SupportedLanguages): void => {
  if (language === current) return;
  current = language;
  translate = makeTranslate(language, textTable);
  listeners.forEach(listener => listener());
};

/** Only the first call counts; later ones leave the language as it is. */
export const initI18n = async (
  language: SupportedLanguages = SupportedLanguages.English,
): Promise<void> => {
  if (!current) switchTexts(language);
};
