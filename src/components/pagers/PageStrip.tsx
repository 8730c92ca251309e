import { useEffect } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

interface Props {
  index: number;
  width: number;
  height: number;
  children: ReactNode;
}

/** Slides its pages, which stand at their place along the strip, until the current one fills the window. */
export function PageStrip({ index, width, height, children }: Props) {
  const position = useSharedValue(index);
  useEffect(() => {
    position.set(withTiming(index, { duration: 300 }));
  }, [index, position]);
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: -width * position.get() }],
  }));

  return (
    <View style={[styles.window, { height }]}>
      <Animated.View style={[styles.strip, slide]}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ window: { overflow: 'hidden' }, strip: { flex: 1 } });
