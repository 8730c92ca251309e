import { useEffect, type ReactNode } from 'react';

import { useTask } from '@/core/hooks';
import { useCurrentPairing } from '@/core/profile';
import { useRefreshUser } from '@/features/accounts';

import { CoupleChannelProvider } from './channels/CoupleChannelProvider';
import {
  ChatClientProvider,
  useChatClient,
  useChatEventListener,
} from './client/ChatClientProvider';
import { deliverMessages } from './outbox/deliver';
import { outbox } from './outbox/outbox';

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

/** The chat as the whole app has it while a user is signed in. */
export const ChatProviders = ({ children }: { children: ReactNode }) => (
  <ChatClientProvider>
    <CoupleChannelProvider>
      <Background />
      {children}
    </CoupleChannelProvider>
  </ChatClientProvider>
);

/** Sends what the user writes, wherever in the app they are. What was written to a former partner goes. */
function useDeliverMessages() {
  const { chatClient, isConnected } = useChatClient();
  const { isTwained, coupleId } = useCurrentPairing();

  useEffect(() => {
    outbox.keepOnly(isTwained ? coupleId : undefined);
    if (!chatClient || !isConnected || !isTwained) return;
    return deliverMessages(chatClient, coupleId);
  }, [chatClient, isConnected, isTwained, coupleId]);
}
