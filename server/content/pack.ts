import { RelationshipArea, type SupportedLanguages } from '../../contract/profileEnums';
import { areaIn } from './areas';
import type { ByLanguage } from './byLanguage';
import de from './packs/de-DE.json';
import en from './packs/en-US.json';
import fr from './packs/fr-FR.json';

interface PackTexts {
  title: string;
  description: string;
  questions: Record<string, string>;
}

const TEXTS: ByLanguage<PackTexts> = { 'en-US': en, 'de-DE': de, 'fr-FR': fr };

const PACK_ID = 'cpacktimetravel0000000001';

export const packIds = [PACK_ID];

const questionId = (name: string) => `cpackquestion${name.padEnd(11, '0')}1`;

export function packIn(language: SupportedLanguages, id: string) {
  if (id !== PACK_ID) return undefined;
  const { questions, ...texts } = TEXTS[language];
  return {
    ...texts,
    invariantTitle: en.title,
    area: areaIn(language, RelationshipArea.EmotionalConnection),
    questions: Object.entries(questions).map(([name, question]) => ({
      id: questionId(name),
      question,
      invariantQuestion: TEXTS['en-US'].questions[name] ?? question,
    })),
  };
}

const packOf = new Map(Object.keys(en.questions).map(name => [questionId(name), PACK_ID] as const));

/** The pack that a question belongs to. */
export const packIdOf = (id: string) => packOf.get(id);
