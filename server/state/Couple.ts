import type { AboutYourRelationship, SpecialDate } from '../../contract/profile';
import type { StoredPicture } from '../pictures/StoredPicture';

/** What somebody did with a conversation: one text, or a choice for each of its questions. */
export interface Answer {
  /** Milliseconds since the epoch. */
  at: number;
  text?: string;
  /** By question: an option's id, or a score as text. */
  choices?: Record<string, string>;
  /** What the other one is thought to have chosen. */
  guesses?: Record<string, string>;
  edited?: boolean;
  /** The questions whose choice was changed later. */
  changed?: string[];
  /** The other one has seen it. */
  viewed?: boolean;
  /** One emoji, set by the other one. */
  reaction?: string;
}

/**
 * What two people have in common. It outlives their separation, so that it is there again when they
 * find back together, but nobody else ever gets to see it. Someone without a partner has one alone.
 */
export interface Couple {
  /** Both user ids, the greater first; alone, the own one. */
  id: string;
  picture?: StoredPicture;
  aboutYourRelationship: AboutYourRelationship;
  startedDating?: { day: string; setBy: string };
  specialDates: SpecialDate[];
  /** By conversation, as "question:id", and by user id. */
  answers: Record<string, Record<string, Answer>>;
  /** By exercise: who suggested it, and whether the other gave thanks. */
  suggestions: Record<string, { by: string; thanked?: boolean }>;
  /** The chat channels that were made for the two: whether they are in them now. */
  channels: Record<string, boolean>;
}

export const coupleIdOf = (userId: string, partnerId?: string) =>
  partnerId ? [userId, partnerId].sort().reverse().join(':') : userId;

export const newCouple = (id: string): Couple => ({
  id,
  aboutYourRelationship: {},
  specialDates: [],
  answers: {},
  suggestions: {},
  channels: {},
});
