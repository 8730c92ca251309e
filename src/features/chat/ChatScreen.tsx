import { useEffect } from 'react';
import type { Channel } from 'stream-chat';

import { Column, Error as ErrorView, KeyboardAvoidingView, Loading } from '@/components';
import { useScreenFocused } from '@/components/system/useScreenFocused';
import { useAppState } from '@/core/hooks';
import { logError } from '@/core/logging';
import { useSafeDimensions } from '@/core/theme';

import { ChatView } from './ChatView';
import { hurryChatClient } from './client/loadChatClient';
import { useTranscript } from './useTranscript';

enum Type {
  conversation = 'conversation',
  couple = 'couple',
}

export interface ChatScreenProps {
  /** Known before the channel is, so that the chat can be read and written without a connection. */
  channelId: string | undefined;
  /** `channel`, `error` and `reconnect` are those of `useChannel`. */
  channel: Channel | undefined;
  error?: unknown;
  reconnect?: () => void;
  type?: Type;
  /** False while the chat is hidden behind another tab. Then new messages stay unread. */
  isShown?: boolean;
  /** How far below the top of the window the chat begins. */
  keyboardVerticalOffset?: number;
  /** The initial text of the input. Later changes are ignored. */
  draft?: string;
  onDraftChange?: (text: string) => void;
}

/** The chat of one channel. Shows a spinner or an error while there is nothing to display. */
export function ChatScreen({
  channelId,
  channel,
  error,
  reconnect,
  type = Type.conversation,
  isShown = true,
  keyboardVerticalOffset = 0,
  draft,
  onDraftChange,
}: ChatScreenProps) {
  const { bottom } = useSafeDimensions(0);
  const messages = useTranscript(channelId, channel);
  const isCouple = type === Type.couple;
  useMarkRead(channel, isShown);
  useEffect(() => {
    if (isShown) hurryChatClient();
  }, [isShown]);

  if (!messages || !channelId) {
    const source = isCouple ? 'partner_chat' : 'chat-within-conversation';
    return error ? (
      <ErrorView {...{ source, error }} retry={reconnect} />
    ) : (
      <Loading inline="f:1" />
    );
  }
  return (
    <Column inline="f:1 bg:@backgroundColor">
      <Column inline="@bottom bg:@primaryColorLight" style={{ height: bottom + 46 }} />
      <KeyboardAvoidingView
        behavior="padding"
        keyboardVerticalOffset={keyboardVerticalOffset}
        style={{ flex: 1, marginBottom: bottom }}
      >
        <ChatView {...{ channelId, channel, messages, isCouple, isShown, draft, onDraftChange }} />
      </KeyboardAvoidingView>
    </Column>
  );
}
ChatScreen.Type = Type;

/** Marks messages as read while the chat is visible. */
function useMarkRead(channel: Channel | undefined, isShown: boolean) {
  const isFocused = useScreenFocused();
  const isInFront = useAppState() !== 'background';
  const isSeen = isShown && isFocused && isInFront;
  useEffect(() => {
    if (!channel || channel.disconnected || !isSeen) return;
    const markRead = () => {
      if (!channel.disconnected && channel.countUnread())
        channel.markRead().catch(error => logError(error, 'Could not mark the chat as read'));
    };
    markRead();
    const subscriptions = [
      channel.on('message.new', markRead),
      // Messages that came while the connection was interrupted have no events of their own.
      channel.getClient().on('channels.queried', markRead),
    ];
    return () => subscriptions.forEach(subscription => subscription.unsubscribe());
  }, [channel, isSeen]);
}
