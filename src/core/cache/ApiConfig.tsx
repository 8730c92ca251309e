import type { ReactNode } from 'react';
import { AppState } from 'react-native';
import { SWRConfig, type Middleware } from 'swr';

import { isConnected, onReconnect } from '@/services/network';

import { getRequestCache } from './requestCache';

/** If cached data changes during a request, SWR discards the reply. This sends the request again. */
const refetchDiscarded: Middleware = useSWRNext => (key, fetcher, config) => {
  const onDiscarded = (name: string) => {
    // A key that is still validating has a newer request, which replaced the discarded one.
    if (getRequestCache().peek(name)?.isValidating === false) void state.mutate();
  };
  const state = useSWRNext(key, fetcher, { ...config, onDiscarded });
  return state;
};

const settings = {
  use: [refetchDiscarded],
  provider: getRequestCache,
  isOnline: isConnected,
  isVisible: () => true,
  initFocus: onLongAbsence,
  initReconnect: onReconnect,
};

/** All requests of its children share one cache, which is stored on the device. */
export const ApiConfig = ({ children }: { children: ReactNode }) => (
  <SWRConfig value={settings}>{children}</SWRConfig>
);

const LONG_ABSENCE_MS = 15 * 60 * 1000;

/** Calls back when the app becomes active again after at least 15 minutes. */
function onLongAbsence(callback: () => void): () => void {
  let previous = AppState.currentState;
  let leftAt = Infinity;
  const subscription = AppState.addEventListener('change', state => {
    if (previous === 'active' && state !== 'active') leftAt = Date.now();
    if (previous !== 'active' && state === 'active' && Date.now() - leftAt >= LONG_ABSENCE_MS) {
      callback();
    }
    previous = state;
  });
  return () => subscription.remove();
}
