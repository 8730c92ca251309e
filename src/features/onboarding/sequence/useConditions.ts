import { useEffect, useState } from 'react';

import { useConversationPreferencesApi } from '@/content/recommendations';
import { hasPushNotificationPermissions } from '@/core/notifications';
import { useProfile } from '@/core/profile';
import { useFeatures } from '@/core/toggles';

import type { Start } from '../progress';
import type { Conditions } from './pages';

/**
 * The conditions that decide which pages are due; undefined while they load. Pages change the profile before
 * they move on, so what it lacks is read only once.
 */
export function useConditions({ onboarding, isNewUser }: Start): Conditions | undefined {
  const { profile } = useProfile();
  const features = useFeatures();
  const [lacking] = useState({
    isUnpaired: !profile.pairingCompleted,
    lacksAttribution: !profile.attribution,
    lacksTopics: !profile.topics?.length && !features.hasRecommendedForYou,
  });
  const { data: preferences } = useConversationPreferencesApi({
    isOff: !features.hasRecommendedForYou,
  });

  const [hasPrompted, setPrompted] = useState<boolean>();
  useEffect(() => {
    void hasPushNotificationPermissions().then(permissions => setPrompted(permissions.hasPrompted));
  }, []);
  if (hasPrompted === undefined) return undefined;

  return {
    onboarding,
    isNewUser,
    features,
    ...lacking,
    lacksPreferences: !preferences?.some(({ isSelected }) => isSelected),
    hasPrompted,
  };
}
