import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { PageStripProps } from './usePages';

const mayMove = !matchMedia('(prefers-reduced-motion: reduce)').matches;

/** Browsers slide by themselves, so that the first page doesn't wait for the code of animations. */
export const PageStrip = ({ index, height, children }: PageStripProps) => (
  <View style={[styles.window, { height }]}>
    <View
      style={[
        styles.strip,
        mayMove && styles.sliding,
        // In shares of its width: a window that gets wider or narrower must not set it sliding.
        { transform: [{ translateX: `${-100 * index}%` }] },
      ]}
    >
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  // What is merely hidden can still be scrolled to, as browsers do for a field that gets the focus.
  window: { overflow: 'clip' } as unknown as ViewStyle,
  strip: { flex: 1 },
  sliding: { transitionProperty: 'transform', transitionDuration: '300ms' } as ViewStyle,
});
