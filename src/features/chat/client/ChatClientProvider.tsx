import { useCallback, useEffect, useMemo, useState } from 'react';
import type { ReactNode } from 'react';
import type { StreamChat } from 'stream-chat';

import { useProfile } from '@/core/profile';
import { RealtimeNotificationsStreamProvider } from '@/core/realtime';
import type { ChatConnection } from '@/core/realtime';
import { STREAM } from '@/lib/config';
import { useEffectEvent } from '@/lib/hooks';

import {
  ChatClientContext,
  ChatInAppNotificationsStatus,
  ChatInAppNotificationsStatusContext,
} from './ChatClientContext';
import { loadChatClient } from './loadChatClient';
import { useRunBackfillIfNeeded } from './useRunBackfillIfNeeded';

/** The client for the signed-in user. Its code is large, and no first screen waits for it. */
function useClientOf(userId: string, name: string) {
  const [chatClient, setClient] = useState<StreamChat>();
  const [connectedId, setConnectedId] = useState<string>();
  const getName = useEffectEvent(() => name);

  useEffect(() => {
    // A build that knows no chat service has no chat.
    if (!STREAM.API_KEY) return;
    let isCurrent = true;
    void loadChatClient().then(module => {
      if (!isCurrent) return;
      const onUserConnected = () => isCurrent && setConnectedId(userId);
      setClient(module.chatClient({ userId, name: getName(), onUserConnected }));
    });
    return () => void (isCurrent = false);
  }, [userId]);

  return { chatClient, isConnected: Boolean(userId) && connectedId === userId };
}

/** Several screens can pause the alerts, and the last one that goes lets them come again. */
function usePauses() {
  const [pauses, setPauses] = useState(0);
  const pauseInAppNotifications = useCallback(() => setPauses(count => count + 1), []);
  const resumeInAppNotifications = useCallback(
    () => setPauses(count => Math.max(0, count - 1)),
    [],
  );
  const status = pauses ? ChatInAppNotificationsStatus.Paused : ChatInAppNotificationsStatus.Active;
  return { status, pauseInAppNotifications, resumeInAppNotifications };
}

export function ChatClientProvider({ children }: { children: ReactNode }) {
  useRunBackfillIfNeeded();
  const { userId, name } = useProfile().profile;
  const { chatClient, isConnected } = useClientOf(userId, name ?? '');
  const { status, pauseInAppNotifications, resumeInAppNotifications } = usePauses();
  const value = useMemo(
    () => ({ chatClient, isConnected, pauseInAppNotifications, resumeInAppNotifications }),
    [chatClient, isConnected, pauseInAppNotifications, resumeInAppNotifications],
  );
  return (
    <ChatClientContext.Provider value={value}>
      <ChatInAppNotificationsStatusContext.Provider value={status}>
        {/* The user is known once connected, and with it how much is unread. */}
        <RealtimeNotificationsStreamProvider
          connection={isConnected ? (chatClient as ChatConnection | undefined) : undefined}
        >
          {children}
        </RealtimeNotificationsStreamProvider>
      </ChatInAppNotificationsStatusContext.Provider>
    </ChatClientContext.Provider>
  );
}
