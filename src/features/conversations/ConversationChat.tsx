import { useState } from 'react';

import { Column, ImageIcon, Label } from '@/components';
import { useChatTabLockStatus, useGetConversationChannel } from '@/content/conversations';
import { Colors } from '@/core/theme';
import { ChatScreen, useChannel, usePauseChatInAppNotifications } from '@/features/chat';
import { ChatTabStatus, type ConversationItem, type ConversationType } from '@contract/content';

import { useChatTracking } from './useChatTracking';

interface Props {
  item: ConversationItem;
  type: ConversationType;
  chat: ConversationChatState;
  isShown: boolean;
  /** How far below the top of the window it begins. */
  top: number;
}

/** The content of the Discuss tab. */
export function ConversationChat({ item, type, chat, isShown, top }: Props) {
  const { status, channelId, channel, error, reconnect } = chat;
  useChatTracking({ channel: isShown ? channel : undefined, item, type });
  if (status === ChatTabStatus.unlocked) {
    return (
      <ChatScreen
        {...{ channelId, channel, error, reconnect, isShown }}
        keyboardVerticalOffset={top}
      />
    );
  }
  return (
    <Column inline="f:1 @center p:50 bg:@backgroundColor">
      <ImageIcon icon="unlockIcon" size={54} color={Colors.textColorLight} />
      <Label title2 center tr="discuss.locked" color={Colors.textColorLight} inline="mt:8" />
    </Column>
  );
}

/** The chat about a conversation: whether it is unlocked, and its channel. */
export function useConversationChat(
  item: ConversationItem,
  type: ConversationType,
  isVisible: boolean,
) {
  usePauseChatInAppNotifications();
  const status = useChatTabLockStatus(item, type);
  const isOpen = status === ChatTabStatus.unlocked;
  // Once a page was visible it keeps its chat, with all that was typed there.
  const [wasVisible, setWasVisible] = useState(isVisible);
  if (isVisible && !wasVisible) setWasVisible(true);
  const channelId = useGetConversationChannel({
    id: item.id,
    type,
    shouldPerformRequest: isOpen && wasVisible,
  });
  const { channel, isUnread, error, reconnect } = useChannel(channelId, 'conversation');
  return { status, channelId, channel, isUnread, error, reconnect };
}

type ConversationChatState = ReturnType<typeof useConversationChat>;
