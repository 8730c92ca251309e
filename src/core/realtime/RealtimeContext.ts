import { createContext, useContext } from 'react';

import { logInfo } from '@/core/logging';

import type { ChatConnection } from './chatConnection';
import type { RealtimeNotificationName, RealtimePayloads } from './notificationNames';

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
