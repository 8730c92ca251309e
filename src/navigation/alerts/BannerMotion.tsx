import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useShown } from '@/components/sheets/useShown';
import { useSwipeToClose } from '@/components/sheets/useSwipeToClose';

import type { BannerMotionProps } from './banners';

/** The approximate height of a banner. */
const HEIGHT = 100;

const ignore = () => undefined;

/** Lets a banner come down from above the screen, and go back. */
export function BannerMotion(props: BannerMotionProps) {
  const { visible, duration, top, onSwipe, style, children } = props;
  const { gesture, y, speed } = useSwipeToClose({
    direction: 'up',
    threshold: 20,
    onSwipe: onSwipe ?? ignore,
  });
  const { shown } = useShown({
    visible,
    enter: duration,
    leave: duration,
    speed,
    distance: HEIGHT,
  });
  const place = useAnimatedStyle(() => ({
    opacity: Math.min(1, shown.get() * 4),
    transform: [
      { translateY: `${(shown.get() - 1) * 100}%` },
      { translateY: y.get() + top * shown.get() },
    ],
  }));
  return (
    <Animated.View style={[style, place]} pointerEvents={visible ? 'auto' : 'none'}>
      {onSwipe ? <GestureDetector gesture={gesture}>{children}</GestureDetector> : children}
    </Animated.View>
  );
}
