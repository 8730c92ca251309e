export {
  ConversationPreferencesScreen,
  OnboardingConversationPreferences,
} from './ConversationPreferencesScreen';
export { RecommendedForYou } from './RecommendedForYou';
