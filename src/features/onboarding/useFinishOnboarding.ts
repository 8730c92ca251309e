import { useCallback } from 'react';

import { preloadAppImages } from '@/components/pictures';
import { useAnalytics } from '@/core/analytics';
import { logError } from '@/core/logging';
import { useSettings } from '@/core/settings';

import { forgetProgress } from './progress';

/** A step that fails doesn't stop the others. */
async function attempt(step: () => unknown) {
  try {
    await step();
  } catch (error) {
    logError(error, 'Could not finish the onboarding properly');
  }
}

/** Opens the app: the navigators follow the setting. */
export function useFinishOnboarding() {
  const analytics = useAnalytics();
  const { saveSettings } = useSettings();
  return useCallback(async () => {
    const steps = [
      preloadAppImages,
      () => analytics.track('onboarding_completed'),
      () => saveSettings({ onboardingFinished: true }),
      forgetProgress,
    ];
    await Promise.all(steps.map(attempt));
  }, [analytics, saveSettings]);
}
