import type { ReactNode } from 'react';

import { FullScreenTapHandlerProvider } from '@/components';
import { RealtimeNotificationsStreamProvider } from '@/core/realtime';
import { UserInitializer } from '@/features/accounts/session';
import { ModalPortal } from '@/navigation/modals';

import { LoggedInEventsProvider } from '../events/LoggedInEventsProvider';

interface Props {
  /** The session has ended, and the user is asked to sign in again. */
  isSigningIn: boolean;
  children: ReactNode;
}

/** What exists only while somebody is signed in. Each member may use those around it. */
export function AppProviders({ isSigningIn, children }: Props) {
  return (
    <UserInitializer>
      <RealtimeNotificationsStreamProvider>
        <LoggedInEventsProvider isSigningIn={isSigningIn}>
          <FullScreenTapHandlerProvider>
            {children}
            <ModalPortal />
          </FullScreenTapHandlerProvider>
        </LoggedInEventsProvider>
      </RealtimeNotificationsStreamProvider>
    </UserInitializer>
  );
}
