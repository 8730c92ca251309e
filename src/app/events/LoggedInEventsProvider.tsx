import type { ReactNode } from 'react';

import { useLoggedInEvents } from './useLoggedInEvents';

export function LoggedInEventsProvider({ children }: { children: ReactNode }) {
  useLoggedInEvents();
  return children;
}
