import { useSettings } from '@/core/settings';

/** New users are welcomed by the onboarding instead. */
export const useThematicSplash = () => ({
  show: useSettings().settings.onboardingFinished,
  animation: 'splash' as const,
});
