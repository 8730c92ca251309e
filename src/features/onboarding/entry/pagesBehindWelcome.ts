export { Login, ResetPassword, Signup } from '@/features/accounts';
export { OnboardingScreens } from '../sequence/OnboardingScreens';
