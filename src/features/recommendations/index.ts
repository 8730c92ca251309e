export { ConversationPreferencesScreen } from './ConversationPreferencesScreen';
export { OnboardingConversationPreferences } from './OnboardingConversationPreferences';
export { RecommendedForYou } from './RecommendedForYou';
