export { BottomDome } from './BottomDome';
export { CoupleHoldingCups } from './CoupleHoldingCups';
export { OnboardingOptionCard } from './OnboardingOptionCard';
export { TermsAndConditions } from './TermsAndConditions';
export { TextLogo } from '@/components/logos';
