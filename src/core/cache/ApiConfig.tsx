import type { ReactNode } from 'react';
import { SWRConfig } from 'swr';

import { isConnected, onReconnect } from '@/services/network';

import { onLongAbsence } from './onLongAbsence';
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
