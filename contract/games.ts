import type { ContentImage } from './contentShared';

export interface GameOption {
  id: string;
  text: string;
}

export interface GameQuestionRecord {
  id: string;
  /** The question as asked for the user's own answer. */
  userPrompt: string;
  /** The same question as asked for the guess about the partner. */
  partnerPrompt: string;
  options: GameOption[];
}

/** One partner's guess about the other. */
export interface GameGuess {
  correct: boolean;
  answerOptionId: string;
  answerOptionPrompt: string;
  correctAnswerOptionId: string;
  correctAnswerOptionPrompt: string;
}

export interface CoupleGameResults {
  userScore: number;
  partnerScore: number;
  total: number;
  questionResults: {
    questionId: string;
    prompt: string;
    user: GameGuess;
    partner: GameGuess;
  }[];
}

export interface CoupleGameRecord {
  id: string;
  title: string;
  invariantTitle: string;
  image?: ContentImage;
  topic?: { name?: string; invariantName: string };
  goal: string;
  howItWorks?: string[];
  numberOfQuestions: number;
  questions: GameQuestionRecord[];
  hasUserAnswer: boolean;
  hasPartnerAnswer: boolean;
  hasNonViewedAnswer: boolean;
  bookmarked: boolean;
  /** Present once both have played. */
  results?: CoupleGameResults;
}

export interface GameReply {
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
export interface AnswerGameReply {
  results: { success: boolean; coupleGame: CoupleGameRecord };
}
