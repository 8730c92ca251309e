import type { RelationshipArea, SupportedLanguages } from '../../contract/profileEnums';
import { areaIn, type Area } from './areas';
import type { ByLanguage } from './library';
import de from './quizzes/de-DE.json';
import en from './quizzes/en-US.json';
import fr from './quizzes/fr-FR.json';
import items from './quizzes/items.json';

interface QuizTexts {
  title: string;
  heading: string;
  topic: string;
  goal: string;
  howItWorks: string[];
  statements: Record<string, { statement: string; tip: string; starters: string[] }>;
}

/** Either the whole quiz has one area, or each of its statements has its own. */
interface QuizItem {
  id: string;
  area?: RelationshipArea;
  statementAreas?: Record<string, RelationshipArea>;
}

const TEXTS: ByLanguage<Record<string, QuizTexts>> = { 'en-US': en, 'de-DE': de, 'fr-FR': fr };

const QUIZZES = new Map((items as QuizItem[]).map(item => [item.id, item]));

/** The welcome quiz comes first. */
export const quizIds = [...QUIZZES.keys()];

interface Statement {
  id: string;
  area?: Area;
  statement: string;
  tip: string;
  starters: string[];
}

export function quizIn(language: SupportedLanguages, id: string) {
  const item = QUIZZES.get(id);
  const quiz = item && TEXTS[language][id];
  if (!quiz) return undefined;
  const { statements, ...texts } = quiz;
  const english = TEXTS['en-US'][id] ?? texts;
  return {
    ...texts,
    research: '',
    invariantHeading: english.heading,
    invariantTopic: english.topic,
    area: item.area && areaIn(language, item.area),
    statements: Object.entries(statements).map(([name, statement]): Statement => {
      const area = item.statementAreas?.[name];
      return { id: `${id}-${name}`, area: area && areaIn(language, area), ...statement };
    }),
  };
}
