import type { RelationshipArea, SupportedLanguages } from '../../contract/profileEnums';
import { D0_QUIZ_ID } from '../../src/lib/config/contentIds';
import { areasIn, type Area } from './areas';
import type { ByLanguage } from './byLanguage';
import de from './quizzes/de-DE.json';
import en from './quizzes/en-US.json';
import fr from './quizzes/fr-FR.json';

interface QuizTexts {
  title: string;
  heading: string;
  topic: string;
  goal: string;
  research: string;
  howItWorks: string[];
  statements: Record<RelationshipArea, { statement: string; tip: string; starters: string[] }>;
}

const TEXTS: ByLanguage<QuizTexts> = { 'en-US': en, 'de-DE': de, 'fr-FR': fr };

export interface Statement {
  id: string;
  area: Area;
  statement: string;
  tip: string;
  starters: string[];
}

/** The welcome quiz: one statement on each area. */
export function quizIn(language: SupportedLanguages, id: string) {
  if (id !== D0_QUIZ_ID) return undefined;
  const { statements, ...texts } = TEXTS[language];
  return {
    ...texts,
    invariantHeading: en.heading,
    invariantTopic: en.topic,
    statements: areasIn(language).map((area): Statement => ({
      id: `${id}-${area.id}`,
      area,
      ...statements[area.id],
    })),
  };
}

export const quizIds = [D0_QUIZ_ID];
