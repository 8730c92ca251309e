import type { RelationshipArea, SupportedLanguages } from '../../contract/profileEnums';
import { areaIn } from './areas';
import type { ByLanguage } from './library';
import de from './packs/de-DE.json';
import en from './packs/en-US.json';
import fr from './packs/fr-FR.json';
import items from './packs/items.json';

interface PackTexts {
  title: string;
  description: string;
  /** What is said in the video of a guided pack, line by line; each question has its own. */
  video?: string[];
  questions: Record<string, { question: string; video?: string[] }>;
}
interface Pack {
  id: string;
  area: RelationshipArea;
  /** Guides the couple through the pack in a video. */
  expert?: string;
  questions: string[];
}

const TEXTS: ByLanguage<Record<string, PackTexts>> = { 'en-US': en, 'de-DE': de, 'fr-FR': fr };

const packs = items as Pack[];

export const packIds = packs.map(({ id }) => id);

export function packIn(language: SupportedLanguages, id: string) {
  const pack = packs.find(one => one.id === id);
  const texts = TEXTS[language][id];
  const english = TEXTS['en-US'][id];
  if (!pack || !texts || !english) return undefined;
  return {
    id,
    title: texts.title,
    invariantTitle: english.title,
    description: texts.description,
    picture: `packs/${id}`,
    area: areaIn(language, pack.area),
    expert: pack.expert,
    questions: pack.questions.map(questionId => ({
      id: questionId,
      question: texts.questions[questionId]?.question ?? '',
      invariantQuestion: english.questions[questionId]?.question ?? '',
    })),
  };
}

const packOf = new Map(
  packs.flatMap(({ id, questions }) => questions.map(question => [question, id] as const)),
);

/** The pack that a question belongs to. */
export const packIdOf = (id: string) => packOf.get(id);
