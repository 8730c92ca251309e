import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { STOPS, type PulseIndicatorProps } from './pulse';

/** Both circles grow together; then the inner one shrinks back while the outer one swells and fades. */
function innerPulse(progress: number) {
  'worklet';
  return { scale: interpolate(progress, STOPS, [0.4, 0.6, 0.4]), opacity: 1 };
}

function outerPulse(progress: number) {
  'worklet';
  return {
    scale: interpolate(progress, STOPS, [0.4, 0.6, 1]),
    opacity: interpolate(progress, STOPS, [0.5, 0.5, 0]),
  };
}

export const PulseIndicator = memo(function PulseIndicator({
  size = 40,
  color,
}: PulseIndicatorProps) {
  const progress = useSharedValue(0);
  useEffect(() => {
    const cycle = withTiming(1, { duration: 1200, easing: Easing.out(Easing.ease) });
    progress.set(withRepeat(cycle, -1));
  }, [progress]);

  const inner = useAnimatedStyle(() => {
    const { scale, opacity } = innerPulse(progress.get());
    return { opacity, transform: [{ scale }] };
  });
  const outer = useAnimatedStyle(() => {
    const { scale, opacity } = outerPulse(progress.get());
    return { opacity, transform: [{ scale }] };
  });
  const circle = [StyleSheet.absoluteFill, { borderRadius: size / 2, backgroundColor: color }];

  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <Animated.View style={[circle, inner]} />
      <Animated.View style={[circle, outer]} />
    </View>
  );
});

const styles = StyleSheet.create({ box: { pointerEvents: 'none' } });
