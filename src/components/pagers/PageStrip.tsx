import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import type { PageStripProps } from './usePages';

/** Slides its pages until the current one fills the window. */
export function PageStrip({ index, width, height, children }: PageStripProps) {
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
