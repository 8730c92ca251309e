import { useCallback, useMemo, useState } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Column, Pressable } from '@/components';
import { useTranslation } from '@/core/texts';
import { useAppDimensions, useSafeDimensions, useViewport } from '@/core/theme';

const HEIGHT = 308;
/** In points per second. A faster swipe opens or closes the panel, however short it is. */
const FLICK = 500;

/** A panel in place of the keyboard. When it is pulled up, it covers all but the top of the chat. */
export function ExpandingPanel({ children }: { children: ReactNode }) {
  const t = useTranslation();
  const viewport = useViewport();
  const { headerHeight } = useAppDimensions();
  const { bottom } = useSafeDimensions(0);
  const fullHeight = Math.max(HEIGHT, viewport.height - headerHeight - bottom);

  const [isExpanded, setExpanded] = useState(false);
  const height = useSharedValue(HEIGHT);
  const style = useAnimatedStyle(() => ({
    height: Math.min(height.get(), fullHeight),
    // If the chat is below another header, there is less space.
    flexShrink: 1,
  }));
  const settle = useCallback(
    (next: boolean) => {
      setExpanded(next);
      height.set(withTiming(next ? fullHeight : HEIGHT));
    },
    [height, fullHeight],
  );
  /** In browsers the end of a drag also counts as a press. */
  const wasPulled = useSharedValue(false);
  const letGo = useCallback(
    (next: boolean) => {
      settle(next);
      wasPulled.set(true);
      setTimeout(() => wasPulled.set(false));
    },
    [settle, wasPulled],
  );

  const pull = useMemo(
    () =>
      Gesture.Pan()
        .onChange(({ changeY }) =>
          height.set(Math.min(Math.max(height.get() - changeY, HEIGHT), fullHeight)),
        )
        .onEnd(({ velocityY }) => {
          const isFlick = Math.abs(velocityY) > FLICK;
          const isHigh = height.get() > (HEIGHT + fullHeight) / 2;
          scheduleOnRN(letGo, isFlick ? velocityY < 0 : isHigh);
        }),
    [height, fullHeight, letGo],
  );

  return (
    <Animated.View style={style}>
      <GestureDetector gesture={pull}>
        <View>
          <Pressable
            accessibilityLabel={t('stream.photos')}
            aria-expanded={isExpanded}
            onPress={() => (wasPulled.get() ? undefined : settle(!isExpanded))}
            inline="ai:center pv:10"
          >
            <Column inline="w:40 h:4 br:2 bg:@dark o:0.2" />
          </Pressable>
        </View>
      </GestureDetector>
      {children}
    </Animated.View>
  );
}
