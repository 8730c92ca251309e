export { useShowInclusivityDisclaimerModal } from './intro/useShowInclusivityDisclaimerModal';
export { OnboardingNavigation } from './OnboardingNavigation';
