import { RelationshipArea, type SupportedLanguages } from '../../contract/profileEnums';
import { areaIn } from './areas';
import type { ByLanguage } from './byLanguage';
import de from './exercises/de-DE.json';
import en from './exercises/en-US.json';
import fr from './exercises/fr-FR.json';

interface ExerciseTexts {
  title: string;
  description: string;
  html: string;
  /** What both answer once they have tried it. */
  prompt: string;
  options: string[];
}
interface Texts {
  author: { name: string; headline: string; bio: string };
  exercises: Record<string, ExerciseTexts>;
}

const TEXTS: ByLanguage<Texts> = { 'en-US': en, 'de-DE': de, 'fr-FR': fr };

export const AUTHOR_ID = 'cauthortwained00000000001';

export const authorIn = (language: SupportedLanguages, id: string) =>
  id === AUTHOR_ID ? TEXTS[language].author : undefined;

const NAMES = new Map<string, string>(
  Object.keys(en.exercises).map(name => [`cexercise${name.padEnd(15, '0')}1`, name]),
);

export const exerciseIds = [...NAMES.keys()];

export function exerciseIn(language: SupportedLanguages, id: string) {
  const name = NAMES.get(id) ?? '';
  const texts = TEXTS[language].exercises[name];
  return (
    texts && {
      ...texts,
      invariantTitle: TEXTS['en-US'].exercises[name]?.title ?? texts.title,
      area: areaIn(language, RelationshipArea.EmotionalConnection),
      options: texts.options.map((text, index) => ({ id: `${name}-${index + 1}`, text })),
    }
  );
}
