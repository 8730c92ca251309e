import type { ContentImage, ContentTopic, Guide } from './contentShared';

/** One answer or message of a question. */
export interface QuestionMessage {
  text: string;
  fromUser: boolean;
  /** ISO 8601, UTC. */
  date: string;
  edited?: boolean;
  viewed?: boolean;
  /** One emoji, set by the other partner. */
  reaction?: string;
}

interface QuestionFields {
  id: string;
  question: string;
  invariantQuestion: string;
  image?: ContentImage;
  topics: ContentTopic[];
  guide?: Guide;
  hasUserAnswer: boolean;
  hasPartnerAnswer: boolean;
  /** The partner's answer has not been seen. */
  hasNonViewedAnswer: boolean;
  hasUserConversationRating: boolean;
  bookmarked: boolean;
  /** Oldest first. */
  messages: QuestionMessage[];
}

/** A daily question. */
export interface QuestionRecord extends QuestionFields {
  hint?: string;
  /** A research note, shown on request. */
  evidence?: string;
  /** This is today's question. */
  current: boolean;
  /** The question of the user's first day. */
  isD0: boolean;
  unreadCount?: number;
  answeredCount?: number;
}

/** A question inside a pack; outside its pack the record names the pack. */
export interface PackQuestionRecord extends QuestionFields {
  packId?: string;
  packImage?: ContentImage;
  packGuideImage?: ContentImage;
}

export interface QuestionPackRecord {
  id: string;
  title: string;
  invariantTitle: string;
  description: string;
  image: ContentImage;
  guide?: Guide;
  totalQuestions: number;
  answeredQuestions: number;
  answeredByPartnerQuestions: number;
  /** Answered by both. */
  finishedQuestions: number;
  nonViewedAnswers: number;
  nonViewedPartnerAnswers: number;
  bookmarked: boolean;
  questions: PackQuestionRecord[];
}

export interface QuestionPacksReply {
  packs: QuestionPackRecord[];
}
export interface QuestionPackReply {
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
export interface PackQuestionWriteReply {
  success: boolean;
}
