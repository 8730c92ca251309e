/** Kind of a conversation item, as it stands in request paths, chat channels and pushes. */
export const ConversationType = {
  question: 'question',
  game: 'game',
  pack_question: 'pack_question',
  quiz: 'quiz',
  tip: 'tip',
} as const;
export type ConversationType = (typeof ConversationType)[keyof typeof ConversationType];

/** Kind of an item in collections, explore pages and search results. */
export const ItemType = {
  dailyQuestion: 'DailyQuestion',
  partnerQuiz: 'PartnerQuiz',
  tip: 'Tip',
  questionPack: 'QuestionPack',
  coupleGame: 'CoupleGame',
} as const;
export type ItemType = (typeof ItemType)[keyof typeof ItemType];

/** The value is also the path segment of the explore item requests. */
export const ExploreCategory = {
  RelationshipArea: 'relationship-area',
  ContentType: 'content-type',
  Author: 'author',
} as const;
export type ExploreCategory = (typeof ExploreCategory)[keyof typeof ExploreCategory];

/** Lock state of a conversation's chat tab: no partner, not both answered, open. */
export const ChatTabStatus = {
  untwained: 'untwained',
  awaiting: 'awaiting',
  unlocked: 'unlocked',
} as const;
export type ChatTabStatus = (typeof ChatTabStatus)[keyof typeof ChatTabStatus];

/** Kind of the notification that a system message of the couple's chat carries. */
export const NotificationType = {
  Twained: 'twained',
  QuestionAnswered: 'questionAnswered',
  QuestionReacted: 'questionReacted',
  QuizAnswered: 'quizAnswered',
  TipSuggested: 'tipSuggested',
  TipSuggestionThanked: 'suggestionThanked',
  TipAnswered: 'tipAnswered',
  PackQuestionAnswered: 'packQuestionAnswered',
  PackQuestionReacted: 'packQuestionReacted',
  CoupleGameAnswered: 'coupleGameAnswered',
  CoupleGameCompleted: 'coupleGameCompleted',
  ProfileImageUpdated: 'profileImageUpdated',
  CoupleImageUpdated: 'coupleImageUpdated',
} as const;
export type NotificationType = (typeof NotificationType)[keyof typeof NotificationType];

export const ConversationRecommendationState = {
  ConversationPreferencesNotSet: 'ConversationPreferencesNotSet',
  Valid: 'Valid',
  Invalid: 'Invalid',
  Drained: 'Drained',
  Error: 'Error',
} as const;
export type ConversationRecommendationState =
  (typeof ConversationRecommendationState)[keyof typeof ConversationRecommendationState];

export const RelationshipInterestType = {
  Situation: 'Situation',
  Areas: 'Areas',
  Identity: 'Identity',
  Stressors: 'Stressors',
} as const;
export type RelationshipInterestType =
  (typeof RelationshipInterestType)[keyof typeof RelationshipInterestType];

export const StreakStates = {
  Open: 'open',
  Closed: 'closed',
} as const;
export type StreakStates = (typeof StreakStates)[keyof typeof StreakStates];

/** Reasons a user can give when rating a conversation with a thumbs-down. */
export const FeedbackReason = {
  TOO_SENSITIVE: 'too_sensitive',
  NOT_RELEVANT: 'not_relevant',
  NOT_INCLUSIVE: 'not_inclusive',
  ANSWERED_THIS_BEFORE: 'answered_this_before',
  DIDNT_SPARK_CONVERSATION: 'didnt_spark_conversation',
  DIDNT_KNOW_HOW_ANSWER: 'didnt_know_how_answer',
} as const;
export type FeedbackReason = (typeof FeedbackReason)[keyof typeof FeedbackReason];

/** The two tabs of a conversation screen, as the route parameter `tab` carries them. */
export enum SegmentedControlTabs {
  Answer = 1,
  Chat = 2,
}

/** The couple's result for one quiz question. */
export enum ResponseArea {
  Growth = -1,
  Neutral = 0,
  Strength = 1,
}

export enum SatisfactionLevel {
  VeryDissatisfied = 1,
  Dissatisfied = 2,
  SomewhatSatisfied = 3,
  Satisfied = 4,
  VerySatisfied = 5,
}

/** Kind of an entry of the Today feed; the app adds `HappyAnniversary` itself. */
export enum TodayItemType {
  Question = 0,
  Quiz = 1,
  DailyTip = 2,
  Journal = 3,
  Pack = 4,
  Collection = 5,
  CreateAccountCard = 7,
  CoupleGame = 8,
  Challenge = 9,
  PairingCard = 10,
  NewDailyConversationBand = 12,
  RecommendedForYou = 13,
  HappyAnniversary = 1001,
}

/** Whether one partner has suggested a tip to the other, and how the other reacted. */
export enum SuggestionStatus {
  none = 0,
  suggestedByPartner = 1,
  thankedPartner = 2,
  suggestedToPartner = 3,
  thankedByPartner = 4,
}
