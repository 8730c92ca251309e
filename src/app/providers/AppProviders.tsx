import type { ReactNode } from 'react';

import { ActionSheets, FullScreenTapHandlerProvider } from '@/components';
import { UserInitializer } from '@/features/accounts/session';
import { ChatProviders } from '@/features/chat/ChatProviders';
import { registerChat } from '@/features/chat/client/loadChatClient';
import { ModalPortal } from '@/navigation/modals';

import { LoggedInEventsProvider } from '../events/LoggedInEventsProvider';

registerChat();

interface Props {
  /** The session has ended, and the user is asked to sign in again. */
  isSigningIn: boolean;
  children: ReactNode;
}

/** The providers of a signed-in user. Each may use those around it. */
export function AppProviders({ isSigningIn, children }: Props) {
  return (
    <ActionSheets>
      <UserInitializer>
        <ChatProviders>
          <LoggedInEventsProvider isSigningIn={isSigningIn}>
            <FullScreenTapHandlerProvider>
              {children}
              <ModalPortal />
            </FullScreenTapHandlerProvider>
          </LoggedInEventsProvider>
        </ChatProviders>
      </UserInitializer>
    </ActionSheets>
  );
}
