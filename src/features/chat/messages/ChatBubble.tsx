import { useRef, useState, type Ref } from 'react';
import { Text, View } from 'react-native';

import { PartnerBubbleTip, UserBubbleTip } from '@/features/shared';

import type { ChatMessageRecord } from '../channels/hiddenMessages';
import { actionsOf } from '../lifted/liftedRules';
import { ChatPreviewMessage } from '../notifications/NotificationMessages';
import { BubbleFrame } from './BubbleFrame';
import { styles } from './bubbleStyles';
import { ChatGallery } from './ChatGallery';
import { useChatList } from './ChatListContext';
import { QuotedMessage } from './QuotedMessage';
import { Reactions } from './reactions';

interface Props {
  message: ChatMessageRecord;
  isMine: boolean;
  isFirst: boolean;
  /** Label for screen readers. */
  label?: string;
}

/** The speech bubble of a message, with a tip on the first of a row. */
export function ChatBubble({ message, isMine, isFirst, label }: Props) {
  const { t, lift, openPhoto } = useChatList();
  const bubble = useRef<View>(null);
  const openItem = useRef<() => void>(null);
  const [isAway, setAway] = useState(false);
  const isItem = Boolean(message.related_notification);
  const hasPhotos = Boolean(message.attachments?.length);

  const liftIt = () =>
    bubble.current?.measureInWindow((x, y, width, height) =>
      lift?.({ message, isMine, isFirst, place: { x, y, width, height }, setAway }),
    );
  const more = lift && actionsOf(message, isMine).length ? liftIt : undefined;
  const open = isItem
    ? () => openItem.current?.()
    : hasPhotos
      ? () => openPhoto?.(message, 0)
      : undefined;

  const tip = <View style={styles.tip}>{isMine ? <UserBubbleTip /> : <PartnerBubbleTip />}</View>;
  return (
    <View
      style={[
        styles.line,
        isFirst && (isMine ? styles.tipOnRight : styles.tipOnLeft),
        isItem && styles.stretched,
        message.status === 'sending' && styles.unsent,
        isAway && styles.away,
      ]}
    >
      {isFirst && !isMine ? tip : null}
      <BubbleFrame
        ref={bubble}
        moreLabel={t('accessibility.more')}
        {...{ label, open, more }}
        style={[
          styles.bubble,
          isItem && styles.growing,
          isMine ? styles.myBubble : styles.theirBubble,
          isFirst && (isMine ? styles.myFirst : styles.theirFirst),
        ]}
      >
        <MessageContent {...{ message, isMine, openItem }} onLongPress={more} />
        {message.type === 'deleted' ? null : (
          <Reactions type={message.latest_reactions?.[0]?.type} />
        )}
      </BubbleFrame>
      {isFirst && isMine ? tip : null}
    </View>
  );
}

function MessageDeleted({ isMine }: { isMine: boolean }) {
  const { t } = useChatList();
  return (
    <Text style={[styles.deleted, !isMine && styles.lightText]}>
      {t(isMine ? 'chat.message_deleted' : 'stream.message_deleted')}
    </Text>
  );
}

interface ContentProps {
  message: ChatMessageRecord;
  isMine: boolean;
  /** For children that handle presses themselves. */
  onLongPress?: () => void;
  /** Is set to a function that opens the item which the message is about. */
  openItem?: Ref<() => void>;
}

/** The content of a message's bubble. */
function MessageContent({ message, isMine, onLongPress, openItem }: ContentProps) {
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
