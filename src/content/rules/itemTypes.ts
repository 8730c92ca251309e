import {
  ConversationRecommendationState,
  ConversationType,
  TodayItemType,
  type ConversationRecommendation,
  type PackQuestionRecord,
  type QuestionRecord,
} from '@contract/content';

/** Tells by the type alone; the item is there so that the compiler knows its record afterwards. */
export const isDailyQuestion = (_item: unknown, type: string): _item is QuestionRecord =>
  type === ConversationType.question;

export const isPackQuestion = (_item: unknown, type: string): _item is PackQuestionRecord =>
  type === ConversationType.pack_question;

/** The feed may hold kinds that this version of the app doesn't know. */
export const isTodayItemType = (type: unknown): type is TodayItemType =>
  typeof type === 'number' && type in TodayItemType;

/** The cache key of the topics that the user wants recommendations on. */
export const CONVERSATION_PREFERENCES_KEY = 'conversation_topic_preferences';

/** Tells by the kind of the Today entry alone. */
export const isRecommendation = (
  _item: unknown,
  type: TodayItemType,
): _item is ConversationRecommendation => type === TodayItemType.RecommendedForYou;

export const isValidRecommendation = (recommendation: ConversationRecommendation): boolean =>
  recommendation.state === ConversationRecommendationState.Valid;
