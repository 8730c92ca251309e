import { useCallback } from 'react';

import { logInfo } from '@/core/logging';
import { useGetSettings } from '@/core/settings';
import { dev } from '@/lib/config';
import { useModalManager } from '@/navigation/modals';

import { DebugNotificationsModal, type DebugRecord } from './DebugNotificationsModal';

/** Shows what arrives, once the debug tools ask for it. */
export function useDebugNotifications() {
  const getSettings = useGetSettings();
  const { show } = useModalManager();
  return useCallback(
    (notification: DebugRecord) => {
      if (!getSettings().debugNotifications) return;
      if (dev()) logInfo('Debug Notification', notification);
      else show(<DebugNotificationsModal notification={notification} />);
    },
    [getSettings, show],
  );
}
