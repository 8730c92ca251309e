import { createContext, useContext, useEffect, useMemo, type ReactNode } from 'react';

import { logInfo } from '@/core/logging';

/** The events that the service sends over the chat's connection, with their payloads. */
interface RealtimePayloads {
  connectionMeterIncreased: { score: number };
  conversationRecommendationChanged: { state: string; conversationId: string };
}

type RealtimeNotificationName = keyof RealtimePayloads;

export interface ChatEvent {
  type: string;
  /** Set on events of our own service. */
  payload?: unknown;
  total_unread_count?: number;
  /** The user, whenever a connection begins. */
  me?: { total_unread_count?: number };
  message?: { type?: string; text?: string };
}

/** The part of the chat client that is used outside the chat. */
export interface ChatConnection {
  user?: { total_unread_count?: unknown };
  on(listener: (event: ChatEvent) => void): { unsubscribe(): void };
}

/** Calls back for every event of this name while the component is mounted. */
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

const defaultRealtime: Realtime = {
  subscribe(name) {
    logInfo(`[RealtimeNotificationsContext] default - Subscribing to: ${name}`);
    return {
      unsubscribe: () =>
        logInfo(`[RealtimeNotificationsContext] default - unsubscribing from: ${name}`),
    };
  },
};

const RealtimeContext = createContext(defaultRealtime);

export const useRealtimeNotifications = () => useContext(RealtimeContext);

const toStream = (connection?: ChatConnection): Realtime => ({
  connection,
  subscribe: (name, callback) =>
    connection?.on(event => {
      if (event.type === `twained_${name}`) callback(event.payload as never);
    }) ?? { unsubscribe() {} },
});

interface Props {
  connection?: ChatConnection;
  children: ReactNode;
}

/** The service reaches the app over the chat's connection; without one there are no events. */
export function RealtimeNotificationsStreamProvider({ connection, children }: Props) {
  const stream = useMemo(() => toStream(connection), [connection]);
  return <RealtimeContext.Provider value={stream}>{children}</RealtimeContext.Provider>;
}
