import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BiometricsSplash } from './BiometricsSplash';
import { useScreenLock } from './useScreenLock';

/** Holds whatever the lock has to cover, and tells it when it is covered. */
export function ScreenLockLayer({
  children,
}: {
  children: (isScreenLocked: boolean) => ReactNode;
}) {
  const { isScreenLocked, unlockApp } = useScreenLock();
  return (
    <>
      <View
        style={styles.covered}
        importantForAccessibility={isScreenLocked ? 'no-hide-descendants' : 'auto'}
      >
        {children(isScreenLocked)}
      </View>
      {isScreenLocked ? <BiometricsSplash onUnlock={unlockApp} /> : null}
    </>
  );
}

const styles = StyleSheet.create({ covered: { flex: 1 } });
