import { randomUUID } from 'expo-crypto';
import { useCallback, useRef } from 'react';
import type { Channel } from 'stream-chat';

import { Column } from '@/components';
import { useBackButton } from '@/components/system/useBackButton';
import { logError } from '@/core/logging';
import { useCurrentPairing, useUserId } from '@/core/profile';

import { isCounted } from './channels/hiddenMessages';
import type { ChatMessageRecord } from './channels/hiddenMessages';
import { useLoadOlder } from './channels/useLoadOlder';
import { ConversationChatEmptyState, CoupleChatEmptyState } from './ChatEmptyStates';
import { ComposingBar } from './composer/ComposingBar';
import { InputBar, type Written } from './composer/InputBar';
import { TextBar } from './composer/TextBar';
import { unescapeCommand } from './escapeCommand';
import { ChatListContext } from './messages/ChatListContext';
import { MessageList } from './messages/MessageList';
import type { MessageListHandle } from './messages/MessageList';
import { outbox } from './outbox/outbox';
import { useChatDialogs } from './useChatDialogs';

interface Props {
  channelId: string;
  channel: Channel | undefined;
  messages: ChatMessageRecord[];
  isCouple: boolean;
  /** False while the chat is hidden behind another tab. */
  isShown: boolean;
  draft?: string;
  onDraftChange?: (text: string) => void;
}

/** The messages of a channel, with the input below. */
export function ChatView(props: Props) {
  const { channelId, channel, messages, isCouple, isShown, draft, onDraftChange } = props;
  const userId = useUserId();
  const { coupleId } = useCurrentPairing();
  const onEndReached = useLoadOlder(channel);
  const { list, dialogs, composing, stopComposing, saveEdit } = useChatDialogs(channel);
  const scroll = useRef<MessageListHandle>(null);
  const isEdit = composing?.kind === 'edit';
  useBackButton(isEdit && isShown, stopComposing);

  const send = (written: Written) => {
    const id = `${userId}-${randomUUID()}`;
    const quoted = composing?.message;
    outbox.add({ id, channelId, coupleId, userId, quoted, ...written, writtenAt: Date.now() });
    stopComposing();
    scroll.current?.toLatest();
  };
  const type = useCallback(
    (text: string) => {
      onDraftChange?.(text);
      const request = text ? channel?.keystroke() : channel?.stopTyping();
      request?.catch(error => logError(error, 'Could not tell that the user types'));
    },
    [channel, onDraftChange],
  );

  const opening = isCouple ? (
    <CoupleChatEmptyState />
  ) : (
    <ConversationChatEmptyState {...{ channel }} hasMessages={messages.some(isCounted)} />
  );
  return (
    <ChatListContext.Provider value={list}>
      {/* In the order of the Tab key, which leads from the input to the newest message and on to older ones. */}
      <Column inline="f:1 fd:column-reverse">
        <Column inline="fs:1 bg:@primaryColorLight">
          {composing ? <ComposingBar {...composing} onCancel={stopComposing} /> : null}
          {/* It stays mounted while a message is edited, with what was typed. */}
          <Column inline="fs:1" style={isEdit && { display: 'none' }}>
            <InputBar
              draft={draft}
              focusOn={isEdit ? undefined : composing?.message.id}
              onDraftChange={type}
              onSend={send}
            />
          </Column>
          {isEdit ? (
            <TextBar
              key={composing.message.id}
              draft={composing.unsent ?? unescapeCommand(composing.message.text)}
              focusOn={composing.message.id}
              onSend={text => void saveEdit(composing.message, text)}
            />
          ) : null}
        </Column>
        <Column inline="f:1 bg:@backgroundColor">
          <MessageList ref={scroll} {...{ messages, userId, onEndReached, opening }} />
        </Column>
      </Column>
      {dialogs}
    </ChatListContext.Provider>
  );
}
