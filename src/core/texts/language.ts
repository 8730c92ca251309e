import { useSyncExternalStore } from 'react';

import { getLanguageCode } from '@/lib/locale';
import { SupportedLanguages } from '@contract/profile';

import { hasAllTexts, loadTexts } from './textSources';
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

/** Returns the same function until the language changes, so that components can compare it. */
const getTranslate = (): Translate => translate;

const onLanguageSwitch = (listener: () => void): (() => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

let wanted: SupportedLanguages | undefined;

/**
 * Switches immediately if all texts of the language are loaded. Otherwise the texts stay in the former language until
 * they are. The first page never waits, as its texts are always loaded in all languages.
 */
const switchTexts = async (language: SupportedLanguages) => {
  wanted = language;
  const isBeyondFirstPage = current !== undefined && hasAllTexts(current);
  if (isBeyondFirstPage && !hasAllTexts(language)) await loadTexts(language);
  // The user may have chosen another language in the meantime.
  if (wanted !== language || language === current) return;
  current = language;
  translate = makeTranslate(language, textTable);
  listeners.forEach(listener => listener());
};

/** Only the first call has an effect. */
export const initI18n = async (
  language: SupportedLanguages = SupportedLanguages.English,
): Promise<void> => {
  if (!current) await switchTexts(language);
};

const currentOrEnglish = () => current ?? SupportedLanguages.English;

/** Only the first page can be shown before this. */
export async function loadCurrentTexts() {
  // The language may change meanwhile.
  while (!hasAllTexts(currentOrEnglish())) await loadTexts(currentOrEnglish());
}

type LanguageFollower = (language: SupportedLanguages) => unknown;

const followers = new Set<LanguageFollower>();

/**
 * Subscribes to changes of the language, for outside services that show texts themselves.
 * Returns a function that unsubscribes.
 */
export const followLanguage = (follower: LanguageFollower): (() => void) => {
  followers.add(follower);
  return () => followers.delete(follower);
};

/**
 * Switches the language, rerenders all components that show texts, and waits for the subscribers. If one of
 * those fails, this rejects, but the texts and the other subscribers have switched.
 */
export const changeLanguage = async (language: SupportedLanguages): Promise<void> => {
  await switchTexts(language);
  if (wanted !== language) return;
  await Promise.all([...followers].map(async follower => follower(language)));
};

/** For code outside components, and texts that are computed once; components `useTranslation`. */
export const t: Translate = (key, options) => getTranslate()(key, options);

export const useTranslation = (): Translate =>
  useSyncExternalStore(onLanguageSwitch, getTranslate, getTranslate);
