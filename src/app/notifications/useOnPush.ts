import { useCallback } from 'react';

import { useAnalytics } from '@/core/analytics';
import { useAlert } from '@/navigation/alerts';

import type { DebugRecord } from './DebugNotificationsModal';
import { additionalDataOf, type PushRecord } from './pushRecord';
import { useDebugNotifications } from './useDebugNotifications';
import { useOnNotificationTapped } from './useOnNotificationTapped';
import { useRefreshOnNotification } from './useRefreshOnNotification';

/**
 * Handles a remote push of either service: one that the user tapped leads to its screen, one that
 * arrives while the app is in use is told of and leads there when that is tapped.
 */
export function useOnPush(source: DebugRecord['source']) {
  const analytics = useAnalytics();
  const debug = useDebugNotifications();
  const refresh = useRefreshOnNotification();
  const open = useOnNotificationTapped();
  const { info } = useAlert();

  return useCallback(
    (push: PushRecord, isTapped: boolean, isInUse = true) => {
      debug({ source, payload: push });
      refresh(push);
      analytics.track('notification_opened', {
        source: 'push',
        app_state: isTapped ? 'background' : 'foreground',
        type: additionalDataOf(push)?.tracking || 'new_question',
      });
      const { title = '', body } = push;
      if (isTapped) open(push);
      else if (isInUse && (title || body)) info(title, body, () => open(push));
    },
    [analytics, debug, info, open, refresh, source],
  );
}
