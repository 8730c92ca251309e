import { sleep } from '@/lib/utils';
import { SupportedLanguages } from '@contract/profile';

import type enUS from './en-US.json';

type Texts = typeof enUS;

const sources: Record<SupportedLanguages, () => Promise<{ default: Texts }>> = {
  [SupportedLanguages.English]: () => import('./en-US.json'),
  [SupportedLanguages.French]: () => import('./fr-FR.json'),
  [SupportedLanguages.German]: () => import('./de-DE.json'),
};

const loaded = new Map<string, Texts>();

/** Nothing until they have been loaded. */
export const sourceOf = (language: string) => loaded.get(language);

const RETRY_MS = 2000;

/** Without any texts the app is of no use to anybody, so they are asked for until they come. */
async function load(language: SupportedLanguages) {
  while (!loaded.has(language)) {
    try {
      loaded.set(language, (await sources[language]()).default);
    } catch {
      await sleep(RETRY_MS);
    }
  }
}

/** Browsers load the texts of one language; nothing when they are there. */
export const loadTexts = (language: SupportedLanguages) =>
  loaded.has(language) ? undefined : load(language);
