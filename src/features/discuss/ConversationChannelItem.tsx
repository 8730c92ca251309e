import { memo, useEffect } from 'react';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { Column } from '@/components';
import { useConversation } from '@/content/conversations';
import { useSettings } from '@/core/settings';
import { useAppDimensions } from '@/core/theme';

import type { ChannelRow } from './channelRow';
import { ConversationItem, type Conversation } from './ConversationItem';

/** A conversation in the list, with the state of its chat. */
export const ConversationChannelItem = memo(function ConversationChannelItem(row: ChannelRow) {
  const { conversationId, type, totalCount, updatedAt, ...chat } = row;
  const item = useConversation({ id: conversationId, type, messageCount: totalCount });
  const { coupleBackfillData } = useSettings().settings;
  if (!item) return <ConversationItemSkeleton />;
  // The chats of earlier conversations were all created at the same time, so their dates mean nothing.
  const isSinceBackfill = updatedAt > (coupleBackfillData?.completedAt ?? '');
  return (
    <ConversationItem
      entry={{ kind: type, item } as Conversation}
      {...chat}
      lastMessageAt={isSinceBackfill ? updatedAt : undefined}
    />
  );
});

const block = 'pos:absolute bg:@primaryColorLight';

function ConversationItemSkeleton() {
  const { discussItemHeight } = useAppDimensions();
  const opacity = useSharedValue(1);
  const shimmer = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  useEffect(() => {
    const fade = withTiming(0.4, { duration: 800 });
    opacity.set(withRepeat(fade, -1, true, undefined, ReduceMotion.System));
  }, [opacity]);
  return (
    <Column
      aria-hidden
      inline="pt:32 ph:20 bbw:1 bbc:@borderColor"
      style={{ height: discussItemHeight }}
    >
      <Animated.View style={shimmer}>
        <Column inline={[block, 'w:68 h:68 br:4']} />
        <Column inline={[block, 'l:80 w:215 h:20 br:10']} />
        <Column inline={[block, 'l:80 t:30 w:145 h:16 br:8']} />
      </Animated.View>
    </Column>
  );
}

export const ConversationItemSkeletons = () => (
  <Column>
    {Array.from({ length: 12 }, (_, index) => (
      <ConversationItemSkeleton key={index} />
    ))}
  </Column>
);
