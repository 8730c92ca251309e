import { sleep } from '@/lib/utils';
import { SupportedLanguages } from '@contract/profile';

import type enUS from './en-US.json';
import firstDeDE from './first/de-DE.json';
import firstEnUS from './first/en-US.json';
import firstFrFR from './first/fr-FR.json';
import type { Texts } from './Texts';

/** Included in every language, so that the first page waits for no other texts. */
const first: { readonly [language: string]: Texts[0] | undefined } = {
  [SupportedLanguages.English]: firstEnUS,
  [SupportedLanguages.French]: firstFrFR,
  [SupportedLanguages.German]: firstDeDE,
};

const others = {
  [SupportedLanguages.English]: () => import('./en-US.json'),
  [SupportedLanguages.French]: () => import('./fr-FR.json'),
  [SupportedLanguages.German]: () => import('./de-DE.json'),
};

const loaded = new Map<string, typeof enUS>();

export function sourceOf(language: string): Texts | undefined {
  const texts = first[language];
  return texts && [texts, loaded.get(language)];
}

const RETRY_MS = 2000;

/** The app can't show any other page without its texts, so this retries until it succeeds. */
async function load(language: SupportedLanguages) {
  while (!loaded.has(language)) {
    try {
      loaded.set(language, (await others[language]()).default);
    } catch {
      await sleep(RETRY_MS);
    }
  }
}

const loading = new Map<string, Promise<void>>();

export const hasAllTexts = (language: SupportedLanguages) => loaded.has(language);

export function loadTexts(language: SupportedLanguages) {
  const texts = loading.get(language) ?? load(language);
  loading.set(language, texts);
  return texts;
}
