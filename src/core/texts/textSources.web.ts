import { sleep } from '@/lib/utils';
import { SupportedLanguages } from '@contract/profile';

import enUS from './en-US.json';

type Texts = typeof enUS;

const sources = {
  [SupportedLanguages.French]: () => import('./fr-FR.json'),
  [SupportedLanguages.German]: () => import('./de-DE.json'),
};

/** Most users speak English, and a script of its own would hold up their first frame. */
const loaded = new Map<string, Texts>([[SupportedLanguages.English, enUS]]);

/** Nothing until they have been loaded. */
export const sourceOf = (language: string) => loaded.get(language);

const RETRY_MS = 2000;

/** The app can show nothing without texts, so they are asked for until they come. */
async function load(language: keyof typeof sources) {
  while (!loaded.has(language)) {
    try {
      loaded.set(language, (await sources[language]()).default);
    } catch {
      await sleep(RETRY_MS);
    }
  }
}

/** Browsers load another language when it is spoken; nothing when its texts are there. */
export const loadTexts = (language: SupportedLanguages) =>
  language === SupportedLanguages.English || loaded.has(language) ? undefined : load(language);
