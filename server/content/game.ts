import type { RelationshipArea, SupportedLanguages } from '../../contract/profileEnums';
import { areaIn } from './areas';
import de from './games/de-DE.json';
import en from './games/en-US.json';
import fr from './games/fr-FR.json';
import items from './games/items.json';
import type { ByLanguage } from './library';

interface GameTexts {
  title: string;
  goal: string;
  howItWorks: string[];
  /** Each question in two wordings: about oneself and about the partner. */
  questions: Record<string, { own: string; guess: string; options: string[] }>;
}

const TEXTS: ByLanguage<Record<string, GameTexts>> = { 'en-US': en, 'de-DE': de, 'fr-FR': fr };

const AREAS = new Map(items.map(({ id, area }) => [id, area as RelationshipArea]));

/** The welcome game comes first. */
export const gameIds = [...AREAS.keys()];

export function gameIn(language: SupportedLanguages, id: string) {
  const area = AREAS.get(id);
  const game = area && TEXTS[language][id];
  if (!game) return undefined;
  const { questions, ...texts } = game;
  return {
    ...texts,
    invariantTitle: TEXTS['en-US'][id]?.title ?? texts.title,
    area: areaIn(language, area),
    questions: Object.entries(questions).map(([name, { own, guess, options }]) => ({
      id: name,
      userPrompt: own,
      partnerPrompt: guess,
      options: options.map((text, index) => ({ id: `${name}-${index + 1}`, text })),
    })),
  };
}
