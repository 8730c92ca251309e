import { useCallback, useRef, useState } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { CountBadge, ImageIcon, Pressable } from '@/components';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';

import type { MessageRow } from './messageRows';

interface Props {
  /** How many messages came while the user was reading older ones. */
  newCount: number;
  onPress: () => void;
}

export function JumpToLatest({ newCount, onPress }: Props) {
  const t = useTranslation();
  const name = t('accessibility.latest_messages');
  return (
    <Pressable
      accessibilityLabel={newCount ? `${name}, ${t('stream.unread_messages')}: ${newCount}` : name}
      onPress={onPress}
      inline="pos:absolute r:16 b:16 w:44 h:44 br:22 @center bg:@light @mediumShadow"
    >
      <ImageIcon icon="backIcon" rotate={-90} size={20} color={Colors.primaryColor} />
      {newCount ? <CountBadge count={newCount} inline="pos:absolute t:-6 r:-4" /> : null}
    </Pressable>
  );
}

/** Scrolled up further than this, the user doesn't see new messages. */
const AWAY = 300;
/** From further away, the list jumps instead of scrolling all the way. */
const FAR = 4000;

/**
 * Knows whether the user is reading older messages and how many new ones have come
 * since, and scrolls back to the latest.
 */
export function useJumpToLatest(rows: MessageRow[], userId: string) {
  const list = useRef<FlatList<MessageRow>>(null);
  const offset = useRef(0);
  /** The latest message at the time when the user scrolled up. */
  const [lastSeenId, setLastSeenId] = useState<string>();
  const isAway = lastSeenId !== undefined;
  const latestId = rows[0]?.message.id;

  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = nativeEvent.contentOffset.y;
      const isNowAway = offset.current > AWAY;
      if (isNowAway !== isAway) setLastSeenId(isNowAway ? latestId : undefined);
    },
    [isAway, latestId],
  );
  const toLatest = useCallback(
    () => list.current?.scrollToOffset({ offset: 0, animated: offset.current < FAR }),
    [],
  );

  const lastSeen = isAway ? rows.findIndex(({ message }) => message.id === lastSeenId) : 0;
  const newCount = rows
    .slice(0, Math.max(0, lastSeen))
    .filter(({ message }) => message.user?.id !== userId).length;
  return { list, isAway, newCount, onScroll, toLatest };
}
