import type { ReactNode } from 'react';
import { AppState } from 'react-native';
import { SWRConfig } from 'swr';

import { isConnected, onReconnect } from '@/services/network';

import { getRequestCache } from './requestCache';

const settings = {
  provider: getRequestCache,
  isOnline: isConnected,
  isVisible: () => true,
  initFocus: onLongAbsence,
  initReconnect: onReconnect,
};

/** Gives all requests below it one cache, which outlives the app. */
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
