import { useRef, useState } from 'react';
import { View } from 'react-native';

import { PartnerBubbleTip, UserBubbleTip } from '@/features/shared';

import type { ChatMessageRecord } from '../channels/hiddenMessages';
import { actionsOf } from '../lifted/messageActions';
import { BubbleFrame } from './BubbleFrame';
import { styles } from './bubbleStyles';
import { useChatList } from './ChatListContext';
import { MessageContent } from './MessageContent';
import { Reactions } from './reactions';

interface Props {
  message: ChatMessageRecord;
  isMine: boolean;
  isFirst: boolean;
  /** What screen readers say. */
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
