import { createContext, useContext, useEffect } from 'react';

import { logInfo } from '@/core/logging';

import type { ChatConnection, RealtimeNotificationName, RealtimePayloads } from './chatConnection';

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
