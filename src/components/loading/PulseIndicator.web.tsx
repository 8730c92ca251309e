import { memo, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { animateInBrowser } from '../motion/animateInBrowser';
import { STOPS, type PulseIndicatorProps } from './pulse';

const CYCLE = { duration: 1200, easing: 'ease-out', iterations: Infinity };

export const PulseIndicator = memo(function PulseIndicator({
  size = 40,
  color,
}: PulseIndicatorProps) {
  const inner = useRef<View>(null);
  const outer = useRef<View>(null);
  useLayoutEffect(() => {
    const shrinking = { transform: ['scale(0.4)', 'scale(0.6)', 'scale(0.4)'] };
    const fading = { transform: ['scale(0.4)', 'scale(0.6)', 'scale(1)'], opacity: [0.5, 0.5, 0] };
    const ends = [
      animateInBrowser(inner, { ...shrinking, offset: STOPS }, CYCLE),
      animateInBrowser(outer, { ...fading, offset: STOPS }, CYCLE),
    ];
    return () => ends.forEach(end => end());
  }, []);

  const circle = [styles.circle, { borderRadius: size / 2, backgroundColor: color }];
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <View ref={inner} style={circle} />
      <View ref={outer} style={circle} />
    </View>
  );
});

const styles = StyleSheet.create({
  box: { pointerEvents: 'none' },
  // How it looks without motion.
  circle: { ...StyleSheet.absoluteFill, transform: [{ scale: 0.4 }] },
});
