import type { SupportedLanguages } from '../../contract/profileEnums';
import { D0_COUPLE_GAME_ID } from '../../src/lib/config/contentIds';
import type { ByLanguage } from './byLanguage';
import de from './games/de-DE.json';
import en from './games/en-US.json';
import fr from './games/fr-FR.json';

interface GameTexts {
  title: string;
  goal: string;
  howItWorks: string[];
  /** Each as asked about oneself and about the partner. */
  questions: Record<string, { own: string; guess: string; options: string[] }>;
}

const TEXTS: ByLanguage<GameTexts> = { 'en-US': en, 'de-DE': de, 'fr-FR': fr };

export const gameIds = [D0_COUPLE_GAME_ID];

export function gameIn(language: SupportedLanguages, id: string) {
  if (!gameIds.includes(id)) return undefined;
  const { questions, ...texts } = TEXTS[language];
  return {
    ...texts,
    invariantTitle: en.title,
    questions: Object.entries(questions).map(([name, { own, guess, options }]) => ({
      id: name,
      userPrompt: own,
      partnerPrompt: guess,
      options: options.map((text, index) => ({ id: `${name}-${index + 1}`, text })),
    })),
  };
}
