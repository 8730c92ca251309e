import { sleep } from '@/lib/utils';
import { SupportedLanguages } from '@contract/profile';

import enUS from './en-US.json';

type Texts = typeof enUS;

const sources = {
  [SupportedLanguages.French]: () => import('./fr-FR.json'),
  [SupportedLanguages.German]: () => import('./de-DE.json'),
};

/** English is included: most users need it, and a separate script would delay their first frame. */
const loaded = new Map<string, Texts>([[SupportedLanguages.English, enUS]]);

/** Undefined until the texts are loaded. */
export const sourceOf = (language: string) => loaded.get(language);

const RETRY_MS = 2000;

/** The app can't show anything without texts, so this retries until it succeeds. */
async function load(language: keyof typeof sources) {
  while (!loaded.has(language)) {
    try {
      loaded.set(language, (await sources[language]()).default);
    } catch {
      await sleep(RETRY_MS);
    }
  }
}

/** Loads the texts of another language; undefined if they are loaded already. */
export const loadTexts = (language: SupportedLanguages) =>
  language === SupportedLanguages.English || loaded.has(language) ? undefined : load(language);
