import { useCallback, useId, useImperativeHandle, useMemo, useRef } from 'react';
import type { ReactElement, Ref } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import type { ChatMessageRecord } from '../channels/hiddenMessages';
import { ListCell, useLongTouch, useReadingOrder } from './browserList';
import { ChatMessage } from './ChatMessage';
import { rowId, toRows } from './messageRows';
import type { MessageRow } from './messageRows';
import { useWayDown, WayDown } from './WayDown';

export interface MessageListHandle {
  toLatest: () => void;
}

interface Props {
  messages: ChatMessageRecord[];
  userId: string;
  /** Near the oldest message that is there. */
  onEndReached: () => void;
  /** Stands above the oldest message, and in the middle while there is none. */
  opening: ReactElement;
  ref?: Ref<MessageListHandle>;
}

const keyOf = ({ message }: MessageRow) => message.id;

/** New messages don't push away what is read further up. */
const STAY = { minIndexForVisible: 1, autoscrollToTopThreshold: 50 };

/**
 * Upside down, it begins at the newest message, and older ones only make it longer at its far end: so nothing
 * that is read moves when they come, not even in the middle of a swipe.
 */
export function MessageList({ messages, userId, onEndReached, opening, ref }: Props) {
  const rows = useMemo(() => toRows(messages), [messages]);
  const { list, isAway, newCount, onScroll, toLatest } = useWayDown(rows, userId);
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
          // Smaller batches come more often, and each costs two frames of its own.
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
      {isAway ? <WayDown newCount={newCount} onPress={toLatest} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  empty: { flexGrow: 1, justifyContent: 'center' },
});
