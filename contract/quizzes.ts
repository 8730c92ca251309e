import type { ResponseArea } from './contentEnums';
import type { QuizOutcome } from './contentQuizzes';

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
