import type { ReactNode } from 'react';

import { useGlobalNavigationEvents } from './useGlobalNavigationEvents';

export function GlobalEventsProvider({ children }: { children: ReactNode }) {
  useGlobalNavigationEvents();
  return children;
}
