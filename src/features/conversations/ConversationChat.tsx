import { Column, ImageIcon, Label, Loading } from '@/components';
import { lazyPart } from '@/core/lazyParts';
import { Colors } from '@/core/theme';
import { ChatTabStatus, type ConversationItem, type ConversationType } from '@contract/content';

import { keepChatDraft, readChatDraft } from './chatDrafts';
import { useChatTracking } from './useChatTracking';
import type { ConversationChatState } from './useConversationChat';

/** Its code is as large as that of the other tab, which is shown first. */
const ChatScreen = lazyPart(
  () => import('@/features/chat').then(feature => feature.ChatScreen),
  () => <Loading inline="f:1" />,
);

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
        draft={readChatDraft(channelId)}
        onDraftChange={text => channelId && keepChatDraft(channelId, text)}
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
