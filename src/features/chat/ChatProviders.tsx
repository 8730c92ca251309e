import { useEffect, type ReactNode } from 'react';

import { useDebounced } from '@/core/hooks';
import { useCurrentPairing, useProfile } from '@/core/profile';

import { CoupleChannelProvider } from './channels/CoupleChannelProvider';
import {
  ChatClientProvider,
  useChatClient,
  useChatEventListener,
} from './client/ChatClientProvider';
import { deliverMessages } from './outbox/deliver';
import { outbox } from './outbox/outbox';

const REFRESH_AFTER_MS = 100;

/**
 * The partner may begin or end the pairing at any time. The chat is the first to tell: it adds the user to the
 * couple's channels, or removes the user from them. Changes without a connection cause no events, so the
 * profile is also fetched after every connect.
 */
function useFollowPairing() {
  const { isTwained } = useCurrentPairing();
  const { refreshProfile } = useProfile();
  // The end of a pairing causes an event for each channel.
  const refresh = useDebounced(refreshProfile, REFRESH_AFTER_MS).call;
  useChatEventListener(['connection.changed'], ({ online }) => {
    if (online) refresh();
  });
  useChatEventListener(['notification.added_to_channel'], () => {
    if (!isTwained) refresh();
  });
  useChatEventListener(
    ['notification.removed_from_channel', 'notification.channel_deleted'],
    refresh,
  );
}

function Background() {
  useDeliverMessages();
  useFollowPairing();
  return null;
}

/** Provides the chat to the whole app while a user is signed in. */
export const ChatProviders = ({ children }: { children: ReactNode }) => (
  <ChatClientProvider>
    <CoupleChannelProvider>
      <Background />
      {children}
    </CoupleChannelProvider>
  </ChatClientProvider>
);

/** Sends queued messages, on whatever screen the user is. Messages to a former partner are deleted. */
function useDeliverMessages() {
  const { chatClient, isConnected } = useChatClient();
  const { isTwained, coupleId } = useCurrentPairing();

  useEffect(() => {
    outbox.keepOnly(isTwained ? coupleId : undefined);
    if (!chatClient || !isConnected || !isTwained) return;
    return deliverMessages(chatClient, coupleId);
  }, [chatClient, isConnected, isTwained, coupleId]);
}
