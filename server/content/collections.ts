import type { ItemType } from '../../contract/contentEnums';
import type { SupportedLanguages } from '../../contract/profileEnums';
import de from './collections/de-DE.json';
import en from './collections/en-US.json';
import fr from './collections/fr-FR.json';
import items from './collections/items.json';
import type { ByLanguage } from './library';

interface CollectionTexts {
  title: string;
  subtitle: string;
}

const TEXTS: ByLanguage<Record<string, CollectionTexts>> = {
  'en-US': en,
  'de-DE': de,
  'fr-FR': fr,
};

const entries = new Map(
  items.map(({ id, items: own }) => [id, own as { type: ItemType; id: string }[]] as const),
);

export const FIRST_STEPS = 'firststeps';
const changing = [...entries.keys()].filter(id => id !== FIRST_STEPS);

const DAY = 86_400_000;

/** Today shows another collection every day. */
export const collectionIdOf = (day: string) =>
  changing[Math.floor(Date.parse(day) / DAY) % changing.length] ?? FIRST_STEPS;

/** A collection's texts and entries. The collection of all packs has no entries of its own. */
export function collectionIn(language: SupportedLanguages, id: string) {
  const texts = Object.hasOwn(TEXTS[language], id) ? TEXTS[language][id] : undefined;
  return texts && { ...texts, entries: entries.get(id) ?? [] };
}
