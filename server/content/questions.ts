import { RelationshipArea, type SupportedLanguages } from '../../contract/profileEnums';
import { ONBOARDING_QUESTION_ID } from '../../src/lib/config/contentIds';
import { areaIn, type Area } from './areas';
import type { ByLanguage } from './library';
import daily from './questions/daily.json';
import de from './questions/de-DE.json';
import en from './questions/en-US.json';
import fr from './questions/fr-FR.json';

interface QuestionTexts {
  question: string;
  /** Helps to begin an answer. */
  hint: string;
  /** Why it is worth answering. */
  evidence: string;
}

const TEXTS: ByLanguage<Record<string, QuestionTexts>> = { 'en-US': en, 'de-DE': de, 'fr-FR': fr };

export const dailyQuestions = daily as { id: string; area: RelationshipArea }[];

const AREAS = new Map<string, RelationshipArea>([
  ...dailyQuestions.map(({ id, area }) => [id, area] as const),
  [ONBOARDING_QUESTION_ID, RelationshipArea.EmotionalConnection],
]);

export interface Question extends QuestionTexts {
  id: string;
  invariantQuestion: string;
  area: Area;
}

export function questionIn(language: SupportedLanguages, id: string): Question | undefined {
  const texts = TEXTS[language][id];
  const area = AREAS.get(id);
  return (
    texts &&
    area && {
      id,
      ...texts,
      invariantQuestion: TEXTS['en-US'][id]?.question ?? texts.question,
      area: areaIn(language, area),
    }
  );
}

const DAY = 86_400_000;

/** One question a day, the same for all users; after the last one they start again. */
export function questionIdOf(day: string): string {
  const index = Math.floor(Date.parse(day) / DAY) % dailyQuestions.length;
  return dailyQuestions[index]?.id ?? ONBOARDING_QUESTION_ID;
}
