import { useCallback, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useOnBackground } from '@/core/hooks';
import { useGetSettings } from '@/core/settings';

import { BiometricsSplash } from './BiometricsSplash';

/** Locks the app whenever it leaves the foreground, and at its start, if the user wants that. */
function useScreenLock() {
  const getSettings = useGetSettings();
  const [isScreenLocked, setLocked] = useState(() => getSettings().hasScreenLockEnabled);
  useOnBackground(() => {
    if (getSettings().hasScreenLockEnabled) setLocked(true);
  });
  const unlockApp = useCallback(() => setLocked(false), []);
  return { isScreenLocked, unlockApp };
}

/** Draws the app, and the lock over it while the app is locked. */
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
