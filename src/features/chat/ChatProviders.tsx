import type { ReactNode } from 'react';

import { CoupleChannelProvider } from './channels/CoupleChannelProvider';
import { ChatClientProvider } from './client/ChatClientProvider';
import { useDeliverMessages } from './outbox/useDeliverMessages';

function Delivery() {
  useDeliverMessages();
  return null;
}

/** The chat as the whole app has it while somebody is signed in. */
export const ChatProviders = ({ children }: { children: ReactNode }) => (
  <ChatClientProvider>
    <CoupleChannelProvider>
      <Delivery />
      {children}
    </CoupleChannelProvider>
  </ChatClientProvider>
);
