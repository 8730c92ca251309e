import { useSubscribeToRecommendationChanged } from '@/content/recommendations';
import { useAuthStateMonitor, useUserRefresh } from '@/features/accounts/session';
import { useFollowConversations } from '@/features/conversations/useFollowConversations';
import { useMeterEvents } from '@/navigation/postActivity';

/** What the app watches while somebody is signed in. The hooks run in this order. */
export function useLoggedInEvents() {
  useUserRefresh();
  useAuthStateMonitor();
  useMeterEvents();
  useSubscribeToRecommendationChanged();
  useFollowConversations();
}
