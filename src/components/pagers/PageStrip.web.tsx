import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { PageStripProps } from './usePages';

const mayMove = !matchMedia('(prefers-reduced-motion: reduce)').matches;

/** Uses a CSS transition, so that the first page doesn't wait for the animation library to load. */
export const PageStrip = ({ index, height, children }: PageStripProps) => (
  <View style={[styles.window, { height }]}>
    <View
      style={[
        styles.strip,
        mayMove && styles.sliding,
        // In per cent of its width, so that resizing the window doesn't start a transition.
        { transform: [{ translateX: `${-100 * index}%` }] },
      ]}
    >
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  // With `hidden`, browsers can still scroll the content, for example to a field that gets the focus.
  window: { overflow: 'clip' } as unknown as ViewStyle,
  strip: { flex: 1 },
  sliding: { transitionProperty: 'transform', transitionDuration: '300ms' } as ViewStyle,
});
