import { createContext, useContext, useEffect } from 'react';

import { logInfo } from '@/core/logging';

/** What the service tells at once, each with what comes along. */
interface RealtimePayloads {
  connectionMeterIncreased: { score: number };
  conversationRecommendationChanged: { state: string; conversationId: string };
}

export type RealtimeNotificationName = keyof RealtimePayloads;

export interface ChatEvent {
  type: string;
  /** What an event of the app's own service brings. */
  payload?: unknown;
  total_unread_count?: number;
  message?: { type?: string; text?: string };
}

/** The chat client, as far as others than the chat look at it. */
export interface ChatConnection {
  user?: { total_unread_count?: unknown };
  on(listener: (event: ChatEvent) => void): { unsubscribe(): void };
}

/** Calls back with all that comes under this name while the component is there. */
export function useSubscribeToRealtimeNotification<Name extends RealtimeNotificationName>(
  name: Name,
  callback: (payload: RealtimePayloads[Name]) => void,
) {
  const { subscribe } = useRealtimeNotifications();
  useEffect(() => {
    const subscription = subscribe(name, callback);
    return () => subscription.unsubscribe();
  }, [name, callback, subscribe]);
}

type Subscribe = <Name extends RealtimeNotificationName>(
  name: Name,
  callback: (payload: RealtimePayloads[Name]) => void,
) => { unsubscribe(): void };

interface Realtime {
  connection?: ChatConnection;
  subscribe: Subscribe;
}

const standBy: Realtime = {
  subscribe(name) {
    logInfo(`[RealtimeNotificationsContext] default - Subscribing to: ${name}`);
    return {
      unsubscribe: () =>
        logInfo(`[RealtimeNotificationsContext] default - unsubscribing from: ${name}`),
    };
  },
};

export const RealtimeContext = createContext(standBy);

export const useRealtimeNotifications = () => useContext(RealtimeContext);
