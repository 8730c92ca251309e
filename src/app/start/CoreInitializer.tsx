import { memo, useLayoutEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { DelayedLoading } from '@/components';
import { Colors } from '@/core/theme';

import { beginCore, endCore, isCoreReady } from './core';

/** Shows the app once its core services have started. Each of them has a time limit. */
export const CoreInitializer = memo(function CoreInitializer({
  children,
}: {
  children: ReactNode;
}) {
  const [isReady, setReady] = useState(isCoreReady);
  // A layout effect, so that the first frame already shows the app if there is nothing to wait for.
  useLayoutEffect(() => {
    void beginCore().then(() => setReady(true));
    return endCore;
  }, []);
  return isReady ? children : <AppLoading />;
});

/** Covers the screen while the app isn't ready. */
export const AppLoading = memo(function AppLoading() {
  return (
    <View style={styles.cover}>
      <DelayedLoading transparent color={Colors.light} />
    </View>
  );
});

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.primaryColor },
});
