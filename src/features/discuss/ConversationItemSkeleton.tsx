import { useEffect } from 'react';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { Column } from '@/components';
import { useAppDimensions } from '@/core/theme';

const block = 'pos:absolute bg:@primaryColorLight';

/** Holds the place of a row whose conversation is still on its way. */
export function ConversationItemSkeleton() {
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
