import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import type { GestureResponderEvent } from 'react-native';

import { PartnerBubbleTip, UserBubbleTip } from '@/features/shared';

import type { ChatMessageRecord } from '../channels/hiddenMessages';
import { styles } from './bubbleStyles';
import { useChatActions } from './ChatActionsContext';

interface Props {
  message: ChatMessageRecord;
  isMine: boolean;
  isFirst: boolean;
  /** Takes all the width there is. */
  stretch?: boolean;
  /** What screen readers say: who wrote what, and when. */
  label?: string;
  children: ReactNode;
}

/** The speech bubble of every message, with the tip on the first of a row. */
export function ChatBubble({ message, isMine, isFirst, stretch, label, children }: Props) {
  const { lift } = useChatActions();
  const { status } = message;
  const onLongPress = ({ currentTarget }: GestureResponderEvent) =>
    (currentTarget as unknown as View).measureInWindow((x, y, width, height) =>
      lift(message, { x, y, width, height }),
    );
  return (
    <View style={[styles.line, stretch && styles.stretched, status === 'sending' && styles.unsent]}>
      <View style={styles.tip}>{isFirst && !isMine ? <PartnerBubbleTip /> : null}</View>
      <Pressable
        accessibilityLabel={label}
        onLongPress={onLongPress}
        style={({ pressed }) => [
          styles.bubble,
          stretch && styles.growing,
          isMine ? styles.myBubble : styles.theirBubble,
          isFirst && (isMine ? styles.myFirst : styles.theirFirst),
          pressed && styles.pressed,
        ]}
      >
        {children}
      </Pressable>
      <View style={styles.tip}>{isFirst && isMine ? <UserBubbleTip /> : null}</View>
    </View>
  );
}
