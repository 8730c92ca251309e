import type { SupportedLanguages } from '../../contract/profileEnums';
import de from './challenges/de-DE.json';
import en from './challenges/en-US.json';
import fr from './challenges/fr-FR.json';
import items from './challenges/items.json';
import type { ByLanguage, ContentKind } from './library';

interface ChallengeTexts {
  title: string;
  teaser: string;
  description: string;
  badge: string;
}

interface ChallengeItem {
  id: string;
  color: string;
  /** How many conversations complete it. */
  target: number;
  /** The kinds of content that count; all of them when empty. */
  contentTypes: ContentKind[];
}

const TEXTS: ByLanguage<Record<string, ChallengeTexts>> = { 'en-US': en, 'de-DE': de, 'fr-FR': fr };

const CHALLENGES = items as ChallengeItem[];

/** One challenge a month, with the month in its id. After the last one they start again. */
export const challengeIdOf = (day: string) => `challenge-${day.slice(0, 7)}`;

/** What the challenge of a month asks for. */
export function challengeItem(challengeId: string): ChallengeItem | undefined {
  const month = /^challenge-(\d{4})-(\d{2})$/.exec(challengeId);
  return month
    ? CHALLENGES[(12 * Number(month[1]) + Number(month[2]) - 1) % CHALLENGES.length]
    : undefined;
}

export const challengeTexts = (language: SupportedLanguages, { id }: ChallengeItem) =>
  TEXTS[language][id];
