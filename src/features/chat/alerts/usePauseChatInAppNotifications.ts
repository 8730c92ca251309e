import { useEffect } from 'react';

import { useChatClient } from '../client/ChatClientContext';

/** While a chat is open, new messages aren't announced over it. */
export function usePauseChatInAppNotifications() {
  const { pauseInAppNotifications, resumeInAppNotifications } = useChatClient();
  useEffect(() => {
    pauseInAppNotifications();
    return resumeInAppNotifications;
  }, [pauseInAppNotifications, resumeInAppNotifications]);
}
