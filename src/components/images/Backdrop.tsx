import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { Colors } from '@/core/theme';

export function Backdrop({ visible }: { visible: boolean }) {
  const opacity = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  useEffect(() => {
    const easing = Easing.out(Easing.quad);
    opacity.set(withTiming(visible ? 0.4 : 0, { duration: 300, easing }));
  }, [visible, opacity]);

  const touches = { pointerEvents: visible ? 'auto' : 'none' } as const;
  return <Animated.View style={[styles.layer, touches, fade]} />;
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: Colors.black },
});
