import { memo } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { Colors, withAlpha } from '@/core/theme';

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', backgroundColor: withAlpha(Colors.primaryColor, 0.2) },
  column: {
    flex: 1,
    width: '100%',
    // Wider than any phone that is held upright.
    maxWidth: 500,
    overflow: 'hidden',
    backgroundColor: Colors.backgroundColor,
  },
});

/**
 * The outermost element of the app: gestures work beneath it. Tablets and foldable phones give the app wide windows,
 * although it asks to be upright. There it stands in a column, as in browsers.
 */
export const RootView = memo(function RootView({ children }: { children?: ReactNode }) {
  return (
    <GestureHandlerRootView style={styles.window}>
      <View style={styles.column}>{children}</View>
    </GestureHandlerRootView>
  );
});
