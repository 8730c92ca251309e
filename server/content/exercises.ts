import type { RelationshipArea, SupportedLanguages } from '../../contract/profileEnums';
import { areaIn } from './areas';
import de from './exercises/de-DE.json';
import en from './exercises/en-US.json';
import fr from './exercises/fr-FR.json';
import items from './exercises/items.json';
import type { ByLanguage } from './library';

interface ExerciseTexts {
  title: string;
  description: string;
  html: string;
  /** The question that both partners answer after they have tried the exercise, if it has one. */
  prompt?: string;
  options?: string[];
}

const TEXTS: ByLanguage<Record<string, ExerciseTexts>> = { 'en-US': en, 'de-DE': de, 'fr-FR': fr };

export const exerciseIds = items.map(({ id }) => id);

export function exerciseIn(language: SupportedLanguages, id: string) {
  const exercise = items.find(one => one.id === id);
  const texts = exercise && TEXTS[language][exercise.name];
  if (!texts) return undefined;
  const { title, description, html, prompt, options = [] } = texts;
  const { name, area, expert } = exercise;
  return {
    title,
    invariantTitle: TEXTS['en-US'][name]?.title ?? title,
    description,
    html,
    expert,
    area: areaIn(language, area as RelationshipArea),
    partnerExercise: prompt
      ? {
          prompt,
          options: options.map((text, index) => ({ id: `${name}-${index + 1}`, text })),
        }
      : undefined,
  };
}
