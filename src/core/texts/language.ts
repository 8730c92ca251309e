import { useSyncExternalStore } from 'react';

import { getLanguageCode } from '@/lib/locale';
import { SupportedLanguages } from '@contract/profile';

import { loadTexts } from './textSources';
import { textTable, makeTranslate, type Translate } from './translate';

export const findBestAvailableLanguage = (useDevice = true): SupportedLanguages => {
  const code = useDevice && getLanguageCode();
  const matching = code && Object.values(SupportedLanguages).find(tag => tag.includes(code));
  return matching || SupportedLanguages.English;
};

let current: SupportedLanguages | undefined;
let translate = makeTranslate(SupportedLanguages.English, textTable);
const listeners = new Set<() => void>();

export const getCurrentLocale = (): SupportedLanguages | undefined => current;

/** A new function with every switch of the language, the same one until then. */
const getTranslate = (): Translate => translate;

const onLanguageSwitch = (listener: () => void): (() => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

let wanted: SupportedLanguages | undefined;

/** At once where the texts are there; otherwise the language stays until they have come. */
const switchTexts = async (language: SupportedLanguages) => {
  wanted = language;
  const loading = loadTexts(language);
  if (loading) await loading;
  // Another one may have been chosen meanwhile.
  if (wanted !== language || language === current) return;
  current = language;
  translate = makeTranslate(language, textTable);
  listeners.forEach(listener => listener());
};

/** Only the first call counts; later ones leave the language as it is. */
export const initI18n = async (
  language: SupportedLanguages = SupportedLanguages.English,
): Promise<void> => {
  if (!current) await switchTexts(language);
};

type LanguageFollower = (language: SupportedLanguages) => unknown;

const followers = new Set<LanguageFollower>();

/**
 * For outside services that speak to the user themselves, as messages and the help centre do: they
 * are registered at start-up. Returns what ends it.
 */
export const followLanguage = (follower: LanguageFollower): (() => void) => {
  followers.add(follower);
  return () => followers.delete(follower);
};

/**
 * Redraws every component that shows texts, then waits for the followers. When one of them fails,
 * so does this, but the texts and the other followers have switched.
 */
export const changeLanguage = async (language: SupportedLanguages): Promise<void> => {
  await switchTexts(language);
  await Promise.all([...followers].map(async follower => follower(language)));
};

/** For code outside components, and texts that are computed once; components `useTranslation`. */
export const t: Translate = (key, options) => getTranslate()(key, options);

export const useTranslation = (): Translate =>
  useSyncExternalStore(onLanguageSwitch, getTranslate, getTranslate);
