export { BottomDome, CoupleHoldingCups } from './backgrounds/WelcomeBackground';
export { HeartBackground, LoadingGradient, Placeholder } from './backgrounds/PlainBackgrounds';
export {
  Intro1Background,
  Intro2Background,
  Intro3Background,
  NotificationsBackground,
} from './backgrounds/PageBackgrounds';
export { AndroidNotification, IosNotification } from './SampleNotification';
export * as Constants from './onboardingActions';
export { OnboardingOptionCard } from './OnboardingOptionCard';
export { BulletPoint, Subtitle, Title, TopGap } from './texts/PageTexts';
export { TermsAndConditions } from './texts/TermsAndConditions';
export { TextLogo } from '@/components/logos';
