export { TextLogo } from '@/components/TextLogo';
export * as Constants from './onboardingActions';
export { OnboardingOptionCard } from './OnboardingOptionCard';
export {
  HeartBackground,
  Intro1Background,
  Intro2Background,
  Intro3Background,
  LoadingGradient,
  NotificationsBackground,
  Placeholder,
} from './PageBackgrounds';
export { BulletPoint, Subtitle, Title, TopGap } from './PageTexts';
export { AndroidNotification, IosNotification } from './SampleNotification';
export { TermsAndConditions } from './TermsAndConditions';
export { BottomDome, CoupleHoldingCups } from './WelcomeBackground';
