import { useMemo, type ReactNode } from 'react';
import { SWRConfig } from 'swr';
import { onReconnect, useIsConnected } from '@/services/network';
import { onLongAbsence } from './onLongAbsence';
import { getRequestCache } from './requestCache';

/** Gives all requests below it one cache, which outlives the app. */
export function ApiConfig({ children }: { children: ReactNode }) {
  const isConnected = useIsConnected();
  const settings = useMemo(
    () => ({
      provider: getRequestCache,
      isOnline: () => isConnected,
      isVisible: () => true,
      initFocus: onLongAbsence,
      initReconnect: onReconnect,
    }),
    [isConnected],
  );
  return <SWRConfig value={settings}>{children}</SWRConfig>;
}
