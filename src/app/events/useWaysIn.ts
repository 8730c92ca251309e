import { useChatInAppNotifications } from '@/features/chat/alerts/useChatInAppNotifications';

import { useAppDeeplinks } from '../links/useAppDeeplinks';
import { usePushNotifications } from '../notifications/usePushNotifications';

/** What leads into the app from outside. Whatever comes while nobody watches waits. */
export function useWaysIn() {
  usePushNotifications();
  useAppDeeplinks();
  useChatInAppNotifications();
}
