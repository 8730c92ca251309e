import type { AboutYourRelationship, SpecialDate } from '../../contract/profile';
import type { StoredPicture } from '../pictures/pictureStore';

/** A person's answer to a conversation: one text, or a choice for each of its questions. */
export interface Answer {
  /** Milliseconds since the epoch. */
  at: number;
  /** The partner for whom it was written; a later partner never sees it. */
  to?: string;
  text?: string;
  /** By question: an option's id, or a score as text. */
  choices?: Record<string, string>;
  /** The user's guesses of the partner's choices. */
  guesses?: Record<string, string>;
  edited?: boolean;
  /** The questions whose choice was changed later. */
  changed?: string[];
  /** The partner has seen it. */
  viewed?: boolean;
  /** One emoji, set by the partner. */
  reaction?: string;
}

/**
 * The data that a couple shares. It is kept after they unpair, in case they pair again, and a later partner
 * never sees it. A user without a partner has a record of their own.
 */
export interface Couple {
  /** Both user ids, the greater first. Without a partner, the user's own id. */
  id: string;
  picture?: StoredPicture;
  aboutYourRelationship: AboutYourRelationship;
  startedDating?: { day: string; setBy: string };
  specialDates: SpecialDate[];
  /** By conversation, as "question:id", and by user id. */
  answers: Record<string, Record<string, Answer>>;
  /** By exercise: who suggested it, and whether the other gave thanks. */
  suggestions: Record<string, { by: string; thanked?: boolean }>;
  /** The chat channels made for the couple, by id: whether the two are members now. */
  channels: Record<string, boolean>;
  /** When the channels of their earlier conversations had been created: set once, in ISO 8601. */
  channelsCreatedAt?: string;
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
