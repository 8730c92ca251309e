import type { AboutYourRelationship, SpecialDate } from '../../contract/profile';
import type { StoredPicture } from '../pictures/StoredPicture';

export interface Answer {
  text: string;
  /** Milliseconds since the epoch. */
  at: number;
  edited?: boolean;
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
}

export const coupleIdOf = (userId: string, partnerId?: string) =>
  partnerId ? [userId, partnerId].sort().reverse().join(':') : userId;

export const newCouple = (id: string): Couple => ({
  id,
  aboutYourRelationship: {},
  specialDates: [],
  answers: {},
});
