import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loading } from '@/components';
import { Colors } from '@/core/theme';

/** Mostly the app is ready at once, and a pulse would only flicker. */
const PATIENCE = 300;

/** Covers the screen while the app isn't ready. */
export const AppLoading = memo(function AppLoading() {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.cover}>
      {isLate ? <Loading contain transparent color={Colors.light} /> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.primaryColor },
});
