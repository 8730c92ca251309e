import { useCallback } from 'react';

import { openStore } from '@/components';
import { useConversationCount } from '@/content/summary';
import { useAnalytics } from '@/core/analytics';
import { daysToNow } from '@/core/dates';
import { logError } from '@/core/logging';
import { useSettings } from '@/core/settings';
import { useFeatures } from '@/core/toggles';
import { appVersion } from '@/lib/utils';
import { appReview } from '@/services/appReview';

const MIN_CONVERSATIONS = 3;
const PAUSE_DAYS = 3;

const canRateApp = () => appReview.isAvailable();

/** Resolves to whether the review dialog was requested. Without one, the app's store page opens. */
export async function rateApp(fallbackToStore = true): Promise<boolean> {
  if (canRateApp()) {
    const outcome = await appReview.request().catch(() => undefined);
    if (outcome !== undefined) return outcome;
  }
  if (fallbackToStore) await openStore();
  return false;
}

/** Once a version, for users who have answered a few conversations. */
function useShowRatingsPrompt() {
  const { hasRatingPopup } = useFeatures();
  const count = useConversationCount();
  const { ratingsPromptShownAppVersion: version, ratingsPromptShownTimestamp: shownAt } =
    useSettings().settings;
  if (!canRateApp() || !hasRatingPopup || count < MIN_CONVERSATIONS) return false;
  if (!version || !shownAt) return true;
  return Math.abs(daysToNow(shownAt)) >= PAUSE_DAYS && version !== appVersion();
}

export function useRatingsPrompt() {
  const analytics = useAnalytics();
  const { saveSettings } = useSettings();
  const shouldShowRatingsPrompt = useShowRatingsPrompt();

  const showRatingsPrompt = useCallback(async () => {
    if (!shouldShowRatingsPrompt) return;
    try {
      const success = await rateApp(false);
      analytics.track('app_rating_request', { success });
      if (!success) return;
      await saveSettings({
        ratingsPromptShownAppVersion: appVersion(),
        ratingsPromptShownTimestamp: Date.now(),
      });
    } catch (error) {
      logError(error, 'App rating could not be shown');
    }
  }, [shouldShowRatingsPrompt, analytics, saveSettings]);
  return { shouldShowRatingsPrompt, showRatingsPrompt };
}
