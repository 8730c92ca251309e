import { memo } from 'react';
import { Text, View } from 'react-native';

import { Label, Pressable } from '@/components';

import { ImageUpdatedMessage } from '../notifications/ImageUpdatedMessage';
import { styles } from './bubbleStyles';
import { ChatBubble } from './ChatBubble';
import { useChatList } from './ChatListContext';
import { DaySeparator } from './DaySeparator';
import { isPhotoNews, rowId } from './messageRows';
import type { MessageRow } from './messageRows';
import { toSpokenText } from './toSpokenText';

interface Props extends MessageRow {
  isMine: boolean;
}

/** A message with what stands around it: the day above, the time below. */
export const ChatMessage = memo(function ChatMessage(props: Props) {
  const { message, startsDay, isFirst, isLast, isMine } = props;
  const { t, formatTime, resend } = useChatList();
  const { created_at, status, related_notification: notification } = message;
  const hasFailed = status === 'failed';
  // The badge hangs over the lower edge.
  const hasBadge = message.type !== 'deleted' && Boolean(message.latest_reactions?.[0]);
  const time = formatTime(created_at);

  if (notification && isPhotoNews(message)) {
    return (
      <View id={rowId(message.id)}>
        {startsDay ? <DaySeparator date={created_at} /> : null}
        <ImageUpdatedMessage {...{ notification, isMine }} />
      </View>
    );
  }
  return (
    <View
      id={rowId(message.id)}
      style={[
        isMine ? styles.mine : styles.theirs,
        isFirst && !startsDay && styles.first,
        isLast || hasBadge ? styles.last : styles.notLast,
      ]}
    >
      {startsDay ? (
        <View style={[styles.day, isMine ? styles.myDay : styles.theirDay]}>
          <DaySeparator date={created_at} />
        </View>
      ) : null}
      <ChatBubble
        {...{ message, isMine, isFirst }}
        label={toSpokenText({ message, isMine, time, t })}
      />
      {hasFailed ? (
        <Pressable hitSlop={12} onPress={() => resend?.(message)} inline="mt:4 mh:12">
          <Label caption2Semibold tr="stream.resend" />
        </Pressable>
      ) : null}
      {isLast && !hasFailed ? <Text style={styles.time}>{time}</Text> : null}
    </View>
  );
});
