import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import { Colors, useViewport } from '@/core/theme';

const RISE = { duration: 1167, easing: Easing.bezier(0.33, 0, 0.12, 1) };

/** A dark dome that rises until it covers the screen. */
export function SplashBackground() {
  const { width, height } = useViewport();
  const offset = useSharedValue(height + width * 1.5);
  const opacity = useSharedValue(0);

  useEffect(() => {
    offset.set(withTiming(-width / 2, RISE));
    opacity.set(withDelay(400, withTiming(1, { duration: 400 })));
  }, [offset, opacity, width]);

  const rising = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }],
  }));

  return (
    <Animated.View style={[styles.shape, rising]}>
      <View style={[styles.dark, { width, height: width, borderRadius: width / 2 }]} />
      <View style={[styles.dark, { top: width / 2, width, height: height + width }]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  shape: { position: 'absolute', top: 0, left: 0 },
  dark: { position: 'absolute', backgroundColor: Colors.veryDark },
});
