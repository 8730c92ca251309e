import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loading } from '@/components';
import { Colors } from '@/core/theme';

import { useIsLate } from './useIsLate';

/** Covers the screen while the app isn't ready. */
export const AppLoading = memo(function AppLoading() {
  return (
    <View style={styles.cover}>
      {useIsLate() ? <Loading contain transparent color={Colors.light} /> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.primaryColor },
});
