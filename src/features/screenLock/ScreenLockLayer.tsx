import { useCallback, useLayoutEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { lockDialogs } from '@/components/dialogs';
import { useOnBackground } from '@/core/hooks';
import { useGetSettings } from '@/core/settings';

import { BiometricsSplash } from './BiometricsSplash';

/** If the setting is on, locks the app at the start and whenever it leaves the foreground. */
function useScreenLock() {
  const getSettings = useGetSettings();
  const [isScreenLocked, setLocked] = useState(() => getSettings().hasScreenLockEnabled);
  useOnBackground(() => {
    if (getSettings().hasScreenLockEnabled) setLocked(true);
  });
  useLayoutEffect(() => lockDialogs(isScreenLocked), [isScreenLocked]);
  const unlockApp = useCallback(() => setLocked(false), []);
  return { isScreenLocked, unlockApp };
}

/** The app, covered by the lock screen while it is locked. */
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
