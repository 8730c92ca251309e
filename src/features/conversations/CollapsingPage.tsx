import { useCallback, type ReactNode, type Ref } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import type { ScrollView, ScrollViewProps, ViewStyle } from 'react-native';

import { Filler } from '@/components';
import { FollowedScrollView, MovingView } from '@/components/scrolling/scrollMotion';
import type { ScrollOffset } from '@/components/scrolling/scrollOffset';

interface Props extends ScrollViewProps {
  /** Shown above the page. It scrolls with the page by `collapsedAt` and then stays there. */
  head: ReactNode;
  headHeight: number;
  onHeadLayout: ScrollViewProps['onLayout'];
  collapsedAt: number;
  /** Scroll offset of the page. */
  y: ScrollOffset;
  ref: Ref<ScrollView>;
}

export function CollapsingPage(props: Props) {
  const { head, headHeight, onHeadLayout, collapsedAt, y, children, ...page } = props;
  const styleAt = useCallback(
    (offset: number) => {
      'worklet';
      return { transform: [{ translateY: -Math.min(Math.max(offset, 0), collapsedAt) }] };
    },
    [collapsedAt],
  );

  // Browsers scroll without waiting for scripts, so only `position: sticky` keeps the head in sync.
  if (Platform.OS === 'web') {
    const pinned = { position: 'sticky', top: -collapsedAt, zIndex: 1 } as unknown as ViewStyle;
    return (
      <FollowedScrollView {...page}>
        <View onLayout={onHeadLayout} style={pinned}>
          {head}
        </View>
        {children}
      </FollowedScrollView>
    );
  }
  // On phones a head inside the page would jitter once it is pinned, so it lies over the page.
  return (
    <>
      <FollowedScrollView {...page}>
        <Filler height={headHeight} />
        {children}
      </FollowedScrollView>
      <MovingView y={y} styleAt={styleAt} onLayout={onHeadLayout} style={styles.head}>
        {head}
      </MovingView>
    </>
  );
}

const styles = StyleSheet.create({
  // Lets touches through to the page wherever the head itself handles none.
  head: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
});
