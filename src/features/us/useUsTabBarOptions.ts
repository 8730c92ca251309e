import { useConversationCount } from '@/content/summary';
import { useProfile } from '@/core/profile';
import { useSettings } from '@/core/settings';

/**
 * Beside the Us tab: a number asks users without an account to keep what they have done, an
 * exclamation mark asks others to look in once.
 */
export function useUsTabBarOptions(): { tabBarBadge?: number | string } {
  const { profile, profileCheckList } = useProfile();
  const { visitedUsTab } = useSettings().settings;
  const count = useConversationCount();
  if (!profile.hasAccount && count > 0) return { tabBarBadge: 1 };
  return profileCheckList.isConfirmed || visitedUsTab ? {} : { tabBarBadge: '!' };
}
