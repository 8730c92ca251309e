import { createContext, useContext, useEffect, useState } from 'react';
import type { Event, EventTypes, StreamChat } from 'stream-chat';

import { useEffectEvent } from '@/lib/hooks';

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

export const ChatClientContext = createContext<ChatClientValue | undefined>(undefined);

export function useChatClient() {
  const value = useContext(ChatClientContext);
  if (!value) throw new Error('useChatClient must be used within a ChatClientProvider');
  return value;
}

export const ChatInAppNotificationsStatusContext = createContext(
  ChatInAppNotificationsStatus.Active,
);

export const useChatInAppNotificationsStatus = () =>
  useContext(ChatInAppNotificationsStatusContext);

/** Hears the events of all channels. Only the first list of types counts. */
export function useChatEventListener(types: EventTypes[], handler: (event: Event) => void) {
  const { chatClient } = useChatClient();
  const [first] = useState(types);
  const onEvent = useEffectEvent(handler);
  useEffect(() => {
    const subscriptions = first.map(type => chatClient?.on(type, onEvent));
    return () => subscriptions.forEach(subscription => subscription?.unsubscribe());
  }, [chatClient, first]);
}
