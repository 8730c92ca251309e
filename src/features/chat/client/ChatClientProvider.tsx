import { createContext, useCallback, useContext, useEffect, useMemo, useState } from 'react';
import type { ReactNode } from 'react';
import type { Event, EventTypes, StreamChat } from 'stream-chat';

import { useProfile } from '@/core/profile';
import { RealtimeNotificationsStreamProvider, type ChatConnection } from '@/core/realtime';
import { STREAM } from '@/lib/config';
import { useEffectEvent } from '@/lib/hooks';

import { loadChatClient } from './loadChatClient';
import { onChatReconnect } from './onChatReconnect';
import { useRunBackfillIfNeeded } from './useRunBackfillIfNeeded';

export enum ChatInAppNotificationsStatus {
  Active = 'active',
  Paused = 'paused',
}

interface ChatClientValue {
  /** Absent until its code has loaded. */
  chatClient?: StreamChat;
  /** The client has connected this user; also while the connection is interrupted. */
  isConnected: boolean;
  pauseInAppNotifications: () => void;
  resumeInAppNotifications: () => void;
}

const ChatClientContext = createContext<ChatClientValue | undefined>(undefined);

export function useChatClient() {
  const value = useContext(ChatClientContext);
  if (!value) throw new Error('useChatClient must be used within a ChatClientProvider');
  return value;
}

const ChatInAppNotificationsStatusContext = createContext(ChatInAppNotificationsStatus.Active);

export const useChatInAppNotificationsStatus = () =>
  useContext(ChatInAppNotificationsStatusContext);

/** Subscribes to events of all channels. Later changes of `types` are ignored. */
export function useChatEventListener(types: EventTypes[], handler: (event: Event) => void) {
  const { chatClient } = useChatClient();
  const [first] = useState(types);
  const onEvent = useEffectEvent(handler);
  useEffect(() => {
    const subscriptions = first.map(type => chatClient?.on(type, onEvent));
    return () => subscriptions.forEach(subscription => subscription?.unsubscribe());
  }, [chatClient, first]);
}

export function useOnChatReconnect(callback: () => void) {
  const { chatClient } = useChatClient();
  const onReconnect = useEffectEvent(callback);
  useEffect(() => {
    const subscription = chatClient && onChatReconnect(chatClient, onReconnect);
    return () => subscription?.unsubscribe();
  }, [chatClient]);
}

/** The client for the signed-in user. Its code is large, and no first screen waits for it. */
function useClientOf(userId: string, name: string) {
  const [chatClient, setClient] = useState<StreamChat>();
  const [connectedId, setConnectedId] = useState<string>();
  const getName = useEffectEvent(() => name);

  useEffect(() => {
    // Without a key for the chat service, this build has no chat.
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

/** Counts how many screens pause the alerts. They continue when the last one has closed. */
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
        {/* Pass the client on only when it is connected, as it doesn't know the
            number of unread messages before. */}
        <RealtimeNotificationsStreamProvider
          connection={isConnected ? (chatClient as ChatConnection | undefined) : undefined}
        >
          {children}
        </RealtimeNotificationsStreamProvider>
      </ChatInAppNotificationsStatusContext.Provider>
    </ChatClientContext.Provider>
  );
}
