import { memo, useLayoutEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';

import { beginCore, endCore, isCoreReady } from './core';
import { LateLoading } from './LateLoading';

/** Holds the app back until its foundations stand; none of them can hold it for long. */
export const CoreInitializer = memo(function CoreInitializer({
  children,
}: {
  children: ReactNode;
}) {
  const [isReady, setReady] = useState(isCoreReady);
  // Before the first frame: where nothing has to be waited for, that frame is the app itself.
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
      <LateLoading transparent color={Colors.light} />
    </View>
  );
});

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.primaryColor },
});
