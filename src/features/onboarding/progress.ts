import { useCallback } from 'react';

import { useAnalytics } from '@/core/analytics';
import { logError } from '@/core/logging';
import { getItem, ItemKeys, removeItem, setItem, useSettings } from '@/core/settings';
import type { OnboardingData } from '@contract/profileRequests';

const KEY = ItemKeys.onboardingProgress;

/** Lets users who close the app during the onboarding continue from there. */
interface Progress {
  /** The page for signing in that was open. */
  signInPage?: 'login' | 'signup';
  /** The name of the page that was shown last. */
  page?: string;
  isNewUser?: boolean;
  onboarding?: OnboardingData;
  /** The ids of what was chosen but not sent yet. */
  chosen?: Record<string, string[]>;
}

export const loadProgress = (): Progress => getItem<Progress>(KEY) ?? {};

export function saveProgress(changes: Progress) {
  try {
    setItem(KEY, { ...loadProgress(), ...changes });
  } catch (error) {
    logError(error, 'Could not remember how far the onboarding is');
  }
}

const forgetProgress = () => removeItem(KEY);

/** What the sign-in, or its recovery after a restart, passes to the pages. */
export interface Start {
  onboarding?: OnboardingData;
  isNewUser: boolean;
}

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
      () => import('@/components/preloadPictures').then(pictures => pictures.preloadAppImages()),
      () => analytics.track('onboarding_completed'),
      () => saveSettings({ onboardingFinished: true }),
      forgetProgress,
    ];
    await Promise.all(steps.map(attempt));
  }, [analytics, saveSettings]);
}
