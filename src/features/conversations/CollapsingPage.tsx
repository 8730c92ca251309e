import type { ReactNode, Ref } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import type { ScrollViewProps, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';

import { Filler } from '@/components';

interface Props extends ScrollViewProps {
  /** Shown above the page. It scrolls with the page by `collapsedAt` and then stays there. */
  head: ReactNode;
  headHeight: number;
  onHeadLayout: ScrollViewProps['onLayout'];
  collapsedAt: number;
  /** Scroll offset of the page. */
  y: SharedValue<number>;
  ref: Ref<Animated.ScrollView>;
}

export function CollapsingPage(props: Props) {
  const { head, headHeight, onHeadLayout, collapsedAt, y, children, ...page } = props;
  const moving = useAnimatedStyle(() => ({
    transform: [{ translateY: -Math.min(Math.max(y.get(), 0), collapsedAt) }],
  }));

  // Browsers scroll without waiting for scripts, so only `position: sticky` keeps the head in sync.
  if (Platform.OS === 'web') {
    const pinned = { position: 'sticky', top: -collapsedAt, zIndex: 1 } as unknown as ViewStyle;
    return (
      <Animated.ScrollView {...page}>
        <View onLayout={onHeadLayout} style={pinned}>
          {head}
        </View>
        {children}
      </Animated.ScrollView>
    );
  }
  // On phones a head inside the page would jitter once it is pinned, so it lies over the page.
  return (
    <>
      <Animated.ScrollView {...page}>
        <Filler height={headHeight} />
        {children}
      </Animated.ScrollView>
      <Animated.View onLayout={onHeadLayout} style={[styles.head, moving]}>
        {head}
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  // Lets touches through to the page wherever the head itself handles none.
  head: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
});
