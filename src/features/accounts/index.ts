export * from './session';
export { ResetPassword } from './signIn/ResetPassword';
export { Login } from './signIn/Login';
export { SessionExpiredLogin } from './signIn/SessionExpiredLogin';
export { lockedAccount, type SignInOutcome } from './signIn/signInOutcome';
export { Signup } from './signUp/Signup';
export { WelcomeLandingPage } from './signUp/WelcomeLandingPage';
export { isSignUpUnfinished } from './session/unfinishedSignUp';
export { preloadSignIn, useUserBootstrap } from './session/useUserBootstrap';
export {
  hasAccount as userHasAccount,
  isAuthenticated as isUserAuthenticated,
} from '@/core/identity';
export { PhotoDetail } from './photos/PhotoDetail';
export { PhotoUpload, usePhotoUpload } from './photos/PhotoUpload';
export { PhotoUploadBackground } from './photos/PhotoUploadBackground';
export { AnonCreateAccountScreen as CreateAccount } from './anonymous/CreateAccountAnon';
export { CreateAccountCard } from './anonymous/CreateAccountCard';
export { MarketingConsentSwiperScreen } from './consent/MarketingConsentPage';
export { AboutYou } from './aboutYou/AboutYou';
export { AboutYouForm, AboutYourRelationshipForm } from './aboutYou/ProfileForms';
export { EditName } from './aboutYou/EditName';
export { useTranslatedOptions } from './aboutYou/profileOptions';
