import { useChatInAppNotifications } from '@/features/chat/useChatInAppNotifications';

import { useAppDeeplinks } from '../links/useAppDeeplinks';
import { usePushNotifications } from '../notifications/usePushNotifications';

/**
 * Opens screens for pushes, links and chat messages. Those that arrive earlier wait until this is mounted.
 */
export function IncomingNavigation() {
  usePushNotifications();
  useAppDeeplinks();
  useChatInAppNotifications();
  return null;
}
