import { useEffect } from 'react';

import type { RealtimeNotificationName, RealtimePayloads } from './notificationNames';
import { useRealtimeNotifications } from './RealtimeContext';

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
