import { useAuthStateMonitor, useUserRefresh } from '@/features/accounts/session';

import { useAppDeeplinks } from '../links/useAppDeeplinks';
import { usePushNotifications } from '../notifications/usePushNotifications';

/** What the app watches while somebody is signed in. The hooks run in this order. */
export function useLoggedInEvents() {
  useUserRefresh();
  useAuthStateMonitor();
  usePushNotifications();
  useAppDeeplinks();
}
