import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { innerPulse, outerPulse } from './pulse';

export interface PulseIndicatorProps {
  size?: number;
  color?: string;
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
