export { ConversationReminder } from './conversation/ConversationReminder';
export { useShowInclusivityDisclaimerModal } from './intro/useShowInclusivityDisclaimerModal';
export { OnboardingNavigation } from './OnboardingNavigation';
