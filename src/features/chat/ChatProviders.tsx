import type { ReactNode } from 'react';

import { useTask } from '@/core/hooks';
import { useRefreshUser } from '@/features/accounts';

import { CoupleChannelProvider } from './channels/CoupleChannelProvider';
import { useChatEventListener } from './client/ChatClientContext';
import { ChatClientProvider } from './client/ChatClientProvider';
import { useDeliverMessages } from './outbox/useDeliverMessages';

/** When the partner ends the pairing, the chat's channels are the first to say so. */
function useHearOfParting() {
  const refreshUser = useRefreshUser();
  const { run } = useTask<'refresh'>();
  useChatEventListener(
    ['notification.removed_from_channel', 'notification.channel_deleted'],
    () => void run('refresh', refreshUser),
  );
}

function Background() {
  useDeliverMessages();
  useHearOfParting();
  return null;
}

/** The chat as the whole app has it while somebody is signed in. */
export const ChatProviders = ({ children }: { children: ReactNode }) => (
  <ChatClientProvider>
    <CoupleChannelProvider>
      <Background />
      {children}
    </CoupleChannelProvider>
  </ChatClientProvider>
);
