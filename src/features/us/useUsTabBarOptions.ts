import { useMemo } from 'react';

import { useConversationCount } from '@/content/summary';
import { useProfile } from '@/core/profile';
import { useSettings } from '@/core/settings';
import { useTabBarOptions } from '@/navigation/tabs';

/** The badge asks users without an account to keep what they have done, and others to look in once. */
export function useUsTabBarOptions() {
  const options = useTabBarOptions();
  const { profile, profileCheckList } = useProfile();
  const { visitedUsTab } = useSettings().settings;
  const count = useConversationCount();

  const mayLoseAnswers = !profile.hasAccount && count > 0;
  const isKnown = profileCheckList.isConfirmed || visitedUsTab;
  const tabBarBadge = mayLoseAnswers ? 1 : isKnown ? undefined : '!';
  return useMemo(() => ({ ...options, tabBarBadge }), [options, tabBarBadge]);
}
