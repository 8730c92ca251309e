export { useOnboardingPreload } from './useOnboardingPreload';
