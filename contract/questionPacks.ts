import type { QuestionPackRecord } from './contentQuestions';

export interface QuestionPacksAnswer {
  packs: QuestionPackRecord[];
}
export interface QuestionPackAnswer {
  pack: QuestionPackRecord;
}
export interface AnswerPackQuestionRequest {
  packId: string;
  questionId: string;
  message: string;
}
export interface ReactToPackQuestionRequest {
  packId: string;
  questionId: string;
  reaction: string;
}
export interface PackQuestionWriteAnswer {
  success: boolean;
}
