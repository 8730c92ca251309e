import { memo } from 'react';
import { Text, View } from 'react-native';

import { Label, Pressable } from '@/components';
import { useDateFormat } from '@/core/dates';
import { useTranslation } from '@/core/texts';

import { styles } from './bubbleStyles';
import { useChatActions } from './ChatActionsContext';
import { ChatBubble } from './ChatBubble';
import { DaySeparator } from './DaySeparator';
import type { MessageRow } from './messageRows';

interface Props extends MessageRow {
  isMine: boolean;
}

/** A message with what stands around it: the day above, the time below. */
export const ChatMessage = memo(function ChatMessage(props: Props) {
  const { message, startsDay, isFirst, isLast, isMine } = props;
  const t = useTranslation();
  const format = useDateFormat();
  const { resend } = useChatActions();
  const { text, created_at, status, type } = message;
  const hasFailed = status === 'failed';

  return (
    <View>
      {startsDay ? <DaySeparator date={created_at} /> : null}
      <View
        style={[
          isMine ? styles.mine : styles.theirs,
          isFirst && styles.first,
          isLast ? styles.last : styles.notLast,
        ]}
      >
        <ChatBubble {...{ message, isMine, isFirst }}>
          {type === 'deleted' ? (
            <Text style={[styles.deleted, !isMine && styles.lightText]}>
              {t(isMine ? 'chat.message_deleted' : 'stream.message_deleted')}
            </Text>
          ) : (
            <Text style={[styles.text, !isMine && styles.lightText]}>{text}</Text>
          )}
        </ChatBubble>
        {hasFailed ? (
          <Pressable hitSlop={12} onPress={() => resend(message)} inline="mt:4 mh:12">
            <Label caption2Semibold tr="stream.resend" />
          </Pressable>
        ) : null}
        {isLast && !hasFailed ? <Text style={styles.time}>{format('p', created_at)}</Text> : null}
      </View>
    </View>
  );
});
