import type { CoupleGameRecord } from './contentGames';

export interface GameAnswer {
  game: CoupleGameRecord;
}

export interface CoupleGameAnswer {
  questionId: string;
  /** The user's own answer. */
  correctOptionId: string;
  /** The user's guess of the partner's own answer. */
  guessOptionIdForPartner: string;
}
export interface AnswerGameRequest {
  answers: CoupleGameAnswer[];
}
export interface AnswerGameAnswer {
  results: { success: boolean; coupleGame: CoupleGameRecord };
}
