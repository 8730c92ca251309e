import { memo } from 'react';
import { Text, View } from 'react-native';

import { Label, Pressable } from '@/components';

import { ImageUpdatedMessage } from '../notifications/ImageUpdatedMessage';
import { styles } from './bubbleStyles';
import { ChatBubble } from './ChatBubble';
import { useChatList } from './ChatListContext';
import { DaySeparator } from './DaySeparator';
import { isPhotoNews } from './messageRows';
import type { MessageRow } from './messageRows';
import { rowId } from './rowId';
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

  return (
    <View id={rowId(message.id)}>
      {startsDay ? <DaySeparator date={created_at} /> : null}
      {notification && isPhotoNews(message) ? (
        <ImageUpdatedMessage {...{ notification, isMine }} />
      ) : (
        <View
          style={[
            isMine ? styles.mine : styles.theirs,
            isFirst && styles.first,
            isLast || hasBadge ? styles.last : styles.notLast,
          ]}
        >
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
      )}
    </View>
  );
});
