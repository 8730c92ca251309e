import { useCallback, useEffect } from 'react';
import type { Event } from 'stream-chat';

import { isCoupleChat } from '@/content/rules';
import { useCurrentPairing, useUserId } from '@/core/profile';
import { useAlert } from '@/navigation/alerts';
import {
  transformChatDataIntoDeeplink,
  useDeeplinkNavigation,
  type ChatData,
} from '@/navigation/links';

import { isTwainedSystemMessage, type AnyMessage } from './channels/hiddenMessages';
import {
  ChatInAppNotificationsStatus,
  useChatClient,
  useChatEventListener,
  useChatInAppNotificationsStatus,
} from './client/ChatClientProvider';

interface ConversationFields {
  conversationId?: string;
  clientConversationType?: ChatData['type'];
  packId?: string;
}

/** A channel from an event or from the client. Custom fields are either on it or in `data`. */
type ChannelRecord = ConversationFields & { id?: string; data?: ConversationFields };

/** The conversation that a channel belongs to. */
export function mapChatEventData({ id, data, ...own }: ChannelRecord): ChatData {
  return {
    id: own.conversationId ?? data?.conversationId,
    type: own.clientConversationType ?? data?.clientConversationType,
    packId: own.packId ?? data?.packId,
    isCoupleChat: isCoupleChat(id),
  };
}

/** Only messages written by other people are announced here. The service's notifications come as pushes. */
export const isAnnounced = (message: AnyMessage | undefined, userId: string): boolean =>
  !isTwainedSystemMessage(message) &&
  Boolean(message?.text) &&
  message?.user?.id !== userId &&
  !message?.related_notification;

/** Shows one message over the screen; a press opens its conversation. */
function useChatAlert() {
  const alert = useAlert();
  const { chatClient } = useChatClient();
  const { partnerName } = useCurrentPairing();
  const navigate = useDeeplinkNavigation({ source: 'chat_push' });

  return useCallback(
    async ({ channel, cid, message }: Event) => {
      const find = async () => {
        const known = cid && chatClient?.activeChannels[cid];
        if (known) return known;
        const options = { state: true, watch: false, limit: 1 };
        return (await chatClient?.queryChannels({ cid }, [], options))?.[0];
      };
      const found = (channel ?? (await find().catch(() => undefined))) as ChannelRecord | undefined;
      if (!found) return;
      alert.chat(message?.text ?? '', partnerName, () => {
        const target = transformChatDataIntoDeeplink(mapChatEventData(found));
        if (target) void navigate(target);
      });
    },
    [alert, chatClient, partnerName, navigate],
  );
}

/** Announces new messages while no chat is open. */
export function useChatInAppNotifications() {
  const { isConnected } = useChatClient();
  const status = useChatInAppNotificationsStatus();
  const userId = useUserId();
  const show = useChatAlert();
  const isActive = isConnected && status === ChatInAppNotificationsStatus.Active;
  useChatEventListener(['notification.message_new', 'message.new'], event => {
    if (isActive && isAnnounced(event.message, userId)) void show(event);
  });
}

/** While a chat is open, new messages aren't announced over it. */
export function usePauseChatInAppNotifications() {
  const { pauseInAppNotifications, resumeInAppNotifications } = useChatClient();
  useEffect(() => {
    pauseInAppNotifications();
    return resumeInAppNotifications;
  }, [pauseInAppNotifications, resumeInAppNotifications]);
}
