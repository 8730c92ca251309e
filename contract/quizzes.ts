import type { ResponseArea, SatisfactionLevel } from './contentEnums';
import type { ContentImage } from './contentShared';

export interface QuizQuestionRecord {
  id: string;
  question: string;
  contentTopic?: { name: string };
  /** Absent until the service has classified the question for this couple. */
  area?: ResponseArea;
  /** 1 to 5, like the partner's. */
  userAnswer?: number;
  partnerAnswer?: number;
  userAnswerEdited: boolean;
  partnerAnswerEdited: boolean;
  expertTip: string;
  conversationStarter: string[];
}

/** The result for both partners; a partner's fields are absent until that partner has answered. */
export interface QuizOutcome {
  userHappiness?: number;
  partnerHappiness?: number;
  userSatisfaction?: SatisfactionLevel;
  partnerSatisfaction?: SatisfactionLevel;
  userResponseDate?: string;
  partnerResponseDate?: string;
}

/** A quiz on one relationship area. */
export interface QuizRecord extends QuizOutcome {
  id: string;
  title: string;
  heading: string;
  invariantHeading: string;
  image: ContentImage;
  cover?: Partial<ContentImage>;
  contentTopic: { id: string; name: string; invariantName: string };
  numberOfQuestions: number;
  isD0: boolean;
  current: boolean;
  goal: string;
  research: string;
  howItWorks: string[];
  quizQuestions: QuizQuestionRecord[];
  /** The user has seen the partner's results. */
  viewed: boolean;
  bookmarked: boolean;
}

export interface QuizResponse {
  questionId: string;
  /** 1 to 5. */
  score: number;
}
export interface SendQuizRequest {
  quizId: string;
  responses: QuizResponse[];
}
export interface EditQuizAnswerRequest {
  score: number;
}

export interface QuizAnswerResult {
  questionId: string;
  userResponse?: number;
  partnerResponse?: number;
  userResponseEdited: boolean;
  partnerResponseEdited: boolean;
  area?: ResponseArea;
}
/** For a submission, entry i of `responses` belongs to question i of the quiz. */
export interface QuizAnswersReply extends QuizOutcome {
  responses: QuizAnswerResult[];
}
