import { useMemo, type ReactNode } from 'react';

import {
  RealtimeContext,
  type ChatConnection,
  type useRealtimeNotifications,
} from './RealtimeContext';

type Realtime = ReturnType<typeof useRealtimeNotifications>;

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

/** The service reaches the app over the chat's connection; without one nothing comes. */
export function RealtimeNotificationsStreamProvider({ connection, children }: Props) {
  const stream = useMemo(() => toStream(connection), [connection]);
  return <RealtimeContext.Provider value={stream}>{children}</RealtimeContext.Provider>;
}
