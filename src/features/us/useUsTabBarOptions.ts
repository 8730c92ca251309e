import { useConversationCount } from '@/content/summary';
import { useProfile } from '@/core/profile';
import { useSettings } from '@/core/settings';

/**
 * The badge on the Us tab. A number reminds users without an account to create one, to keep their data. An
 * exclamation mark invites the others to visit the tab once.
 */
export function useUsTabBarOptions(): { tabBarBadge?: number | string } {
  const { profile, profileCheckList } = useProfile();
  const { visitedUsTab } = useSettings().settings;
  const count = useConversationCount();
  if (!profile.hasAccount && count > 0) return { tabBarBadge: 1 };
  return profileCheckList.isConfirmed || visitedUsTab ? {} : { tabBarBadge: '!' };
}
