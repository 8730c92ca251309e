import { useRef, useState } from 'react';
import { Pressable, View } from 'react-native';

import { PartnerBubbleTip, UserBubbleTip } from '@/features/shared';

import type { ChatMessageRecord } from '../channels/hiddenMessages';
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
  const { lift } = useChatList();
  const bubble = useRef<View>(null);
  const stretch = Boolean(message.related_notification);
  const [isLifted, setLifted] = useState(false);
  const onLongPress = () =>
    bubble.current?.measureInWindow((x, y, width, height) => {
      const onDropped = () => setLifted(false);
      const place = { x, y, width, height };
      if (lift?.({ message, isFirst, place, onDropped })) setLifted(true);
    });

  return (
    <View
      style={[
        styles.line,
        stretch && styles.stretched,
        message.status === 'sending' && styles.unsent,
        isLifted && styles.away,
      ]}
    >
      <View style={styles.tip}>{isFirst && !isMine ? <PartnerBubbleTip /> : null}</View>
      <Pressable
        ref={bubble}
        accessibilityLabel={label}
        disabled={!lift}
        onLongPress={onLongPress}
        style={({ pressed }) => [
          styles.bubble,
          stretch && styles.growing,
          isMine ? styles.myBubble : styles.theirBubble,
          isFirst && (isMine ? styles.myFirst : styles.theirFirst),
          pressed && styles.pressed,
        ]}
      >
        <MessageContent {...{ message, isMine, onLongPress }} />
        {message.type === 'deleted' ? null : (
          <Reactions type={message.latest_reactions?.[0]?.type} />
        )}
      </Pressable>
      <View style={styles.tip}>{isFirst && isMine ? <UserBubbleTip /> : null}</View>
    </View>
  );
}
