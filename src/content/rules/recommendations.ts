import { ConversationRecommendationState, TodayItemType } from '@contract/content';
import type { ConversationRecommendation } from '@contract/content';

/** The cache key of the topics that the user wants recommendations on. */
export const CONVERSATION_PREFERENCES_KEY = 'conversation_topic_preferences';

/** Tells by the kind of the Today entry alone. */
export const isRecommendation = (
  _item: unknown,
  type: TodayItemType,
): _item is ConversationRecommendation => type === TodayItemType.RecommendedForYou;

export const isValidRecommendation = (recommendation: ConversationRecommendation): boolean =>
  recommendation.state === ConversationRecommendationState.Valid;
