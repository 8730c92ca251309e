import { randomUUID } from 'expo-crypto';
import { useCallback, useRef } from 'react';
import type { FlatList } from 'react-native';
import type { Channel } from 'stream-chat';

import { Column, Error as ErrorView, KeyboardAvoidingView, Loading } from '@/components';
import { logError } from '@/core/logging';
import { useCurrentPairing, useUserId } from '@/core/profile';
import { useSafeDimensions } from '@/core/theme';

import { InputBar } from './composer/InputBar';
import { MessageList } from './messages/MessageList';
import { ConversationChatEmptyState } from './openings/ConversationChatEmptyState';
import { CoupleChatEmptyState } from './openings/CoupleChatEmptyState';
import { outbox } from './outbox/outbox';
import { useLoadOlder, useMarkRead } from './useReading';
import { useTranscript } from './useTranscript';

enum Type {
  conversation = 'conversation',
  couple = 'couple',
}

export interface ChatScreenProps {
  /** Known before the channel is, so that the chat can be read and written without a connection. */
  channelId: string | undefined;
  channel: Channel | undefined;
  error?: unknown;
  reconnect?: () => void;
  type?: Type;
  /** False while it waits behind something else: what arrives stays unread then. */
  isShown?: boolean;
  /** How far below the top of the window the chat begins. */
  keyboardVerticalOffset?: number;
  /** What the input begins with; read once. */
  draft?: string;
  onDraftChange?: (text: string) => void;
}

/** One channel: what was written in it, and where to write. */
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
  const userId = useUserId();
  const { coupleId } = useCurrentPairing();
  const loadOlder = useLoadOlder(channel);
  useMarkRead(channel, isShown);
  const list = useRef<FlatList>(null);

  const send = (text: string) => {
    if (!channelId || !text) return;
    const id = `${userId}-${randomUUID()}`;
    outbox.add({ id, channelId, coupleId, userId, text, writtenAt: Date.now() });
    list.current?.scrollToOffset({ offset: 0, animated: false });
  };
  /** An empty text ends it. */
  const tellTyping = useCallback(
    (text: string) => {
      const telling = text ? channel?.keystroke() : channel?.stopTyping();
      telling?.catch(failure => logError(failure, 'Could not tell that the user types'));
    },
    [channel],
  );

  if (!messages) {
    const source = type === Type.couple ? 'partner_chat' : 'chat-within-conversation';
    return error ? (
      <ErrorView {...{ source, error }} retry={reconnect} />
    ) : (
      <Loading inline="f:1" />
    );
  }
  const Opening = type === Type.couple ? CoupleChatEmptyState : ConversationChatEmptyState;
  return (
    <Column inline="f:1 bg:@backgroundColor">
      <Column inline="@bottom bg:@primaryColorLight" style={{ height: bottom + 46 }} />
      <KeyboardAvoidingView
        behavior="padding"
        keyboardVerticalOffset={keyboardVerticalOffset - bottom}
        style={{ flex: 1, marginBottom: bottom }}
      >
        <Column inline="f:1 bg:@backgroundColor">
          <MessageList
            ref={list}
            {...{ messages, userId, loadOlder }}
            opening={<Opening channel={channel} />}
          />
        </Column>
        <InputBar {...{ draft, onDraftChange }} onSend={send} onType={tellTyping} />
      </KeyboardAvoidingView>
    </Column>
  );
}
ChatScreen.Type = Type;
