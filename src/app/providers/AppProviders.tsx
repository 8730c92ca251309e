import type { ReactNode } from 'react';

import { RealtimeNotificationsStreamProvider } from '@/core/realtime';
import { UserInitializer } from '@/features/accounts/session';
import { ModalPortal } from '@/navigation/modals';

import { LoggedInEventsProvider } from '../events/LoggedInEventsProvider';

/** What exists only while somebody is signed in. Each member may use those around it. */
export function AppProviders({ children }: { children: ReactNode }) {
  return (
    <UserInitializer>
      <RealtimeNotificationsStreamProvider>
        <LoggedInEventsProvider>
          {children}
          <ModalPortal />
        </LoggedInEventsProvider>
      </RealtimeNotificationsStreamProvider>
    </UserInitializer>
  );
}
