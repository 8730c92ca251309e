import { useLayoutEffect, useRef } from 'react';
import { BackHandler, type AppStateStatus } from 'react-native';

import { ModalScope } from '@/components/portal/ModalScope';
import { useAppState } from '@/core/hooks';
import { lazyPart } from '@/core/lazyParts';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import { useEffectEvent } from '@/lib/hooks';

import { useBiometricAuth } from './useBiometricAuth';

const LockedContent = lazyPart(() =>
  import('./LockedContent').then(module => module.LockedContent),
);

/** Covers the app until the owner of the device has shown who they are. */
export function BiometricsSplash({ onUnlock }: { onUnlock: () => void }) {
  const t = useTranslation();
  const { triggerBiometricAuth, isAuthSkipped, isAuthenticating } = useBiometricAuth(onUnlock);
  const appState = useAppState();
  const lastState = useRef<AppStateStatus>(undefined);
  const offersAttempt = appState === 'active' && (!isAuthenticating || isAuthSkipped);

  // Who comes from "inactive" has only looked at the system's controls: they start by hand.
  const startByItself = useEffectEvent((from?: AppStateStatus) => {
    if (!isAuthenticating && appState === 'active' && from !== 'inactive') triggerBiometricAuth();
  });
  useLayoutEffect(() => {
    startByItself(lastState.current);
    // Browsers pass through "inactive" on the way back from the background, too.
    const isReturning = appState === 'inactive' && lastState.current === 'background';
    if (!isReturning) lastState.current = appState;
  }, [appState]);

  return (
    <ModalScope
      active
      aria-label={t('screen-lock.title')}
      onRequestClose={() => BackHandler.exitApp()}
      style={{ backgroundColor: Colors.primaryColor }}
    >
      {isAuthenticating || offersAttempt ? (
        <LockedContent visible={offersAttempt} onRetry={triggerBiometricAuth} />
      ) : null}
    </ModalScope>
  );
}
