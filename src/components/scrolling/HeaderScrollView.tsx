import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { FloatingHeaders } from '../headers/FloatingHeaders';
import { ImageHeader } from '../headers/ImageHeader';
import { scrollStyles } from './scrollStyles';
import type { ScrollViewProps } from './scrollViewProps';

/** The offset goes to the headers on the UI thread: no scroll event waits for a redraw. */
export function HeaderScrollView({
  header,
  imageHeader,
  stickyHeader,
  stickyHeaderOffset,
  inline,
  style,
  contentContainerStyle,
  children,
  ...rest
}: ScrollViewProps) {
  const y = useSharedValue(0);
  const follow = useAnimatedScrollHandler(event => y.set(event.contentOffset.y));

  return (
    <>
      <Animated.ScrollView
        keyboardShouldPersistTaps="handled"
        {...rest}
        {...scrollStyles({ inline, style, contentContainerStyle })}
        onScroll={follow}
        scrollEventThrottle={16}
      >
        {imageHeader ? <ImageHeader {...imageHeader} y={y} /> : null}
        {children}
      </Animated.ScrollView>
      <FloatingHeaders y={y} {...{ header, stickyHeader, stickyHeaderOffset }} />
    </>
  );
}
