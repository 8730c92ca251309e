import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import type { Attachment } from 'stream-chat';

import { openLink } from '@/components';
import { PartnerBubbleTip, UserBubbleTip } from '@/features/shared';

import type { ChatMessageRecord } from '../channels/hiddenMessages';
import { actionsOf } from '../lifted/liftedRules';
import { ChatPreviewBody } from '../notifications/ChatPreviewBody';
import { ChatPreviewMessage } from '../notifications/NotificationMessages';
import { BubbleFrame } from './BubbleFrame';
import { styles } from './bubbleStyles';
import { ChatGallery } from './ChatGallery';
import { useChatList } from './ChatListContext';
import { isLinkPreview, isPhoto } from './images';
import { LinkedText } from './LinkedText';
import { QuotedMessage } from './QuotedMessage';
import { Reactions } from './reactions';
import { addressesIn } from './toTextParts';

const openPage = ({ og_scrape_url: address }: Attachment) => void (address && openLink(address));

interface Props {
  message: ChatMessageRecord;
  isMine: boolean;
  isFirst: boolean;
  /** Label for screen readers. */
  label?: string;
}

/** The speech bubble of a message, with a tip on the first of a row. */
export function ChatBubble({ message, isMine, isFirst, label }: Props) {
  const { t, lift, openItem, openPhoto } = useChatList();
  const bubble = useRef<View>(null);
  const [isAway, setAway] = useState(false);
  const { related_notification: notification, attachments = [], quoted_message: quoted } = message;
  const isItem = Boolean(notification);

  const liftIt = () =>
    bubble.current?.measureInWindow((x, y, width, height) =>
      lift?.({ message, isMine, isFirst, place: { x, y, width, height }, setAway }),
    );
  const more = lift && actionsOf(message, isMine).length ? liftIt : undefined;
  const hasPhotos = attachments.some(isPhoto);
  const isText = !notification && message.type !== 'deleted';
  const links = isText ? [message.text, quoted?.text].flatMap(addressesIn) : [];
  const [link = attachments.find(isLinkPreview)?.og_scrape_url] = links;
  const open = notification
    ? () => openItem?.(notification)
    : hasPhotos
      ? () => openPhoto?.(message, 0)
      : link
        ? () => void openLink(link)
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
        {...{ label, links, open, more }}
        style={[
          styles.bubble,
          isItem && styles.growing,
          hasPhotos && styles.withPhotos,
          isMine ? styles.myBubble : styles.theirBubble,
          isFirst && (isMine ? styles.myFirst : styles.theirFirst),
        ]}
      >
        <MessageContent {...{ message, isMine }} onPress={open} onLongPress={more} />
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
  onPress?: () => void;
  onLongPress?: () => void;
}

/** The content of a message's bubble. */
function MessageContent({ message, isMine, ...presses }: ContentProps) {
  const { t } = useChatList();
  const { type, text, attachments = [], quoted_message: quoted } = message;

  if (type === 'deleted') return <MessageDeleted isMine={isMine} />;
  if (message.related_notification) {
    const notification = message.related_notification;
    return <ChatPreviewMessage {...{ notification, isMine, ...presses }} />;
  }
  const hasImages = attachments.some(isPhoto);
  return (
    <>
      {hasImages ? <ChatGallery message={message} onLongPress={presses.onLongPress} /> : null}
      {quoted ? <QuotedMessage {...{ quoted, isMine }} onLongPress={presses.onLongPress} /> : null}
      {text || !hasImages ? (
        <LinkedText
          text={text || t('stream.not_supported')}
          onLongPress={presses.onLongPress}
          style={[styles.text, !isMine && styles.lightText]}
        />
      ) : null}
      {attachments.filter(isLinkPreview).map(page => (
        <View key={page.og_scrape_url} style={styles.belowText}>
          <ChatPreviewBody
            heading={page.author_name}
            body={page.title}
            image={page.thumb_url ?? page.image_url}
            onPress={() => openPage(page)}
            onLongPress={presses.onLongPress}
          />
        </View>
      ))}
    </>
  );
}
