import { useCallback, useMemo } from 'react';
import { Platform } from 'react-native';

import { daysToNow } from '@/core/dates';
import { useProfile } from '@/core/profile';
import { useSettings } from '@/core/settings';
import { useFeatures } from '@/core/toggles';

import { intervalOf, isSurveyDue } from './npsRules';

export function useShowNps(): boolean {
  const { hasNps } = useFeatures();
  const { hasAccount, created } = useProfile().profile;
  const { npsLastShown, npsOverride } = useSettings().settings;
  return isSurveyDue({
    hasNps,
    hasAccount,
    accountDays: created ? daysToNow(new Date(created)) : undefined,
    surveyDays: npsLastShown ? daysToNow(npsLastShown) : undefined,
    isWanted: npsOverride,
  });
}

/** Sent along with every answer. */
export function useNpsTracking() {
  const { created, userId } = useProfile().profile;
  return useMemo(() => {
    const daysFromInstall = created ? daysToNow(new Date(created)) : 0;
    return {
      daysFromInstall,
      interval: intervalOf(daysFromInstall),
      twainedId: userId,
      platform: Platform.OS,
    };
  }, [created, userId]);
}

/** Also for a survey that was closed without an answer. */
export function useMarkNpsShown() {
  const { saveSettings } = useSettings();
  return useCallback(
    () => void saveSettings({ npsLastShown: Date.now(), npsOverride: false }),
    [saveSettings],
  );
}
