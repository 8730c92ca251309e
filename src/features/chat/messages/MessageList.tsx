import { useCallback, useId, useImperativeHandle, useMemo, useRef } from 'react';
import type { ReactElement, Ref } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import type { ChatMessageRecord } from '../channels/hiddenMessages';
import { ListCell, useLongTouch, useReadingOrder } from './browserList';
import { ChatMessage } from './ChatMessage';
import { useJumpToLatest, JumpToLatest } from './JumpToLatest';
import { rowId, toRows } from './messageRows';
import type { MessageRow } from './messageRows';

export interface MessageListHandle {
  toLatest: () => void;
}

interface Props {
  messages: ChatMessageRecord[];
  userId: string;
  /** Called near the oldest loaded message. */
  onEndReached: () => void;
  /** Shown above the oldest message, or in the middle if there are none. */
  opening: ReactElement;
  ref?: Ref<MessageListHandle>;
}

const keyOf = ({ message }: MessageRow) => message.id;

/** Keeps the scroll position when new messages arrive while the user is reading older ones. */
const STAY = { minIndexForVisible: 1, autoscrollToTopThreshold: 50 };

/**
 * An inverted list: it starts at the newest message, and older ones are added at its far end. So nothing
 * moves when they are loaded, not even during a swipe.
 */
export function MessageList({ messages, userId, onEndReached, opening, ref }: Props) {
  const rows = useMemo(() => toRows(messages), [messages]);
  const { list, isAway, newCount, onScroll, toLatest } = useJumpToLatest(rows, userId);
  useImperativeHandle(ref, () => ({ toLatest }), [toLatest]);
  const renderRow = useCallback(
    ({ item }: { item: MessageRow }) => (
      <ChatMessage {...item} isMine={item.message.user?.id === userId} />
    ),
    [userId],
  );
  const openingId = rowId(useId());
  const frame = useRef<View>(null);
  useReadingOrder(frame);
  useLongTouch(frame);

  return (
    <>
      <View ref={frame} role="log" style={styles.frame}>
        <FlatList
          ref={list}
          inverted
          data={rows}
          renderItem={renderRow}
          keyExtractor={keyOf}
          CellRendererComponent={ListCell}
          ListFooterComponent={<View id={openingId}>{opening}</View>}
          initialNumToRender={20}
          windowSize={7}
          // Smaller batches would come more often, and each costs two extra frames.
          maxToRenderPerBatch={10}
          updateCellsBatchingPeriod={50}
          onEndReached={onEndReached}
          onEndReachedThreshold={2}
          onScroll={onScroll}
          scrollEventThrottle={32}
          maintainVisibleContentPosition={STAY}
          showsVerticalScrollIndicator={false}
          bounces={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={rows.length ? undefined : styles.empty}
        />
      </View>
      {isAway ? <JumpToLatest newCount={newCount} onPress={toLatest} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  empty: { flexGrow: 1, justifyContent: 'center' },
});
