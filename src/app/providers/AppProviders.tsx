import type { ReactNode } from 'react';

import { LoggedInEventsProvider } from '../events/LoggedInEventsProvider';

/** What exists only while somebody is signed in. Each member may use those around it. */
export function AppProviders({ children }: { children: ReactNode }) {
  return <LoggedInEventsProvider>{children}</LoggedInEventsProvider>;
}
