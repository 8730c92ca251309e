export { RecommendedForYou } from './forYou/RecommendedForYou';
export { ConversationPreferencesScreen } from './preferences/ConversationPreferencesScreen';
export { OnboardingConversationPreferences } from './preferences/OnboardingConversationPreferences';
