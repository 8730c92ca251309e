import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';

import { LateLoading } from './LateLoading';

/** Covers the screen while the app isn't ready. */
export const AppLoading = memo(function AppLoading() {
  return (
    <View style={styles.cover}>
      <LateLoading transparent color={Colors.light} />
    </View>
  );
});

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.primaryColor },
});
