import type { Ref } from 'react';
import { Text } from 'react-native';

import type { ChatMessageRecord } from '../channels/hiddenMessages';
import { ChatPreviewMessage } from '../notifications/ChatPreviewMessage';
import { styles } from './bubbleStyles';
import { ChatGallery } from './ChatGallery';
import { useChatList } from './ChatListContext';
import { QuotedMessage } from './QuotedMessage';

function MessageDeleted({ isMine }: { isMine: boolean }) {
  const { t } = useChatList();
  return (
    <Text style={[styles.deleted, !isMine && styles.lightText]}>
      {t(isMine ? 'chat.message_deleted' : 'stream.message_deleted')}
    </Text>
  );
}

interface Props {
  message: ChatMessageRecord;
  isMine: boolean;
  /** For what takes presses of its own. */
  onLongPress?: () => void;
  /** Is given what opens the item that the message tells of. */
  openItem?: Ref<() => void>;
}

/** What stands in a message's bubble. */
export function MessageContent({ message, isMine, onLongPress, openItem }: Props) {
  const { t } = useChatList();
  const { type, text, attachments, quoted_message: quoted } = message;

  if (type === 'deleted') return <MessageDeleted isMine={isMine} />;
  if (message.related_notification) {
    const notification = message.related_notification;
    return <ChatPreviewMessage ref={openItem} {...{ notification, isMine, onLongPress }} />;
  }
  const hasImages = attachments?.some(attachment => attachment.type === 'image');
  return (
    <>
      {hasImages ? <ChatGallery {...{ message, onLongPress }} /> : null}
      {quoted ? <QuotedMessage quoted={quoted} /> : null}
      {text || !hasImages ? (
        <Text style={[styles.text, !isMine && styles.lightText]}>
          {text || t('stream.not_supported')}
        </Text>
      ) : null}
    </>
  );
}
