export { useSubscribeToRecommendationChanged } from './useSubscribeToRecommendationChanged';
export { useConversationPreferencesApi } from './useConversationPreferences';
