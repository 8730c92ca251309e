import type { SupportedLanguages } from '../../contract/profileEnums';
import de from './experts/de-DE.json';
import en from './experts/en-US.json';
import fr from './experts/fr-FR.json';
import items from './experts/items.json';
import type { ByLanguage } from './library';

interface ExpertTexts {
  name: string;
  headline: string;
  bio: string;
}

const TEXTS: ByLanguage<Record<string, ExpertTexts>> = { 'en-US': en, 'de-DE': de, 'fr-FR': fr };

export const expertIds = items.map(({ id }) => id);

export function expertIn(language: SupportedLanguages, id: string) {
  const expert = items.find(one => one.id === id);
  const texts = TEXTS[language][id];
  if (!expert || !texts) return undefined;
  const { color, picture } = expert;
  return { id, ...texts, color, portrait: `experts/${picture}`, picture: `guides/${picture}` };
}
