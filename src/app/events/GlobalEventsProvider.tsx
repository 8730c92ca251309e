import type { ReactNode } from 'react';

import { AppLoading } from '../start/AppLoading';
import { useGlobalNavigationEvents } from './useGlobalNavigationEvents';
import { useOtherTabs } from './useOtherTabs';

export function GlobalEventsProvider({ children }: { children: ReactNode }) {
  useGlobalNavigationEvents();
  return useOtherTabs() ? <AppLoading /> : children;
}
