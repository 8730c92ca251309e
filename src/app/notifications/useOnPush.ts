import { useCallback } from 'react';

import { useAnalytics } from '@/core/analytics';
import { useAlert } from '@/navigation/alerts';

import { additionalDataOf, type PushRecord } from './pushRecord';
import type { DebugRecord } from './useDebugNotifications';
import { useDebugNotifications } from './useDebugNotifications';
import { useOnNotificationTapped } from './useOnNotificationTapped';
import { useRefreshOnNotification } from './useRefreshOnNotification';

/**
 * Handles a remote push of either service: one that the user tapped opens its screen, one that arrives while
 * the app is in use shows a banner that does.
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
