import { isToday } from 'date-fns/isToday';
import { isYesterday } from 'date-fns/isYesterday';
import { memo } from 'react';
import { Text, View } from 'react-native';

import { Column, Label, Pressable } from '@/components';
import { useFormatDayMonth } from '@/core/dates';
import { useCurrentDay } from '@/core/hooks';
import { useTranslation } from '@/core/texts';

import { ImageUpdatedMessage } from '../notifications/NotificationMessages';
import { styles } from './bubbleStyles';
import { ChatBubble } from './ChatBubble';
import { useChatList } from './ChatListContext';
import { isPhotoNews, rowId, type MessageRow } from './messageRows';
import { toSpokenText } from './messageTexts';

interface Props extends MessageRow {
  isMine: boolean;
}

/** A message with the date above it and the time below, where they are needed. */
export const ChatMessage = memo(function ChatMessage(props: Props) {
  const { message, startsDay, isFirst, isLast, isMine } = props;
  const { t, formatTime, resend } = useChatList();
  const { created_at, status, related_notification: notification } = message;
  const hasFailed = status === 'failed';
  // The badge extends beyond the bottom edge of the bubble.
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

/** Shown above the first message of each day, in the reader's time zone. */
function DaySeparator({ date }: { date: Date }) {
  const t = useTranslation();
  const formatDayMonth = useFormatDayMonth();
  // Rerenders when a new day begins.
  useCurrentDay();
  return (
    <Column inline="as:center fs:1 mb:16 ph:6 br:4 bw:1 bc:@lightGrey bg:@backgroundColor">
      <Label caption2Semibold>
        {isToday(date)
          ? t('chat.date_today')
          : isYesterday(date)
            ? t('chat.date_yesterday')
            : formatDayMonth(date)}
      </Label>
    </Column>
  );
}
