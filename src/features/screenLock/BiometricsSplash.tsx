import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { BackHandler, type AppStateStatus } from 'react-native';

import { ModalScope } from '@/components/portal/ModalScope';
import { useAppState } from '@/core/hooks';
import { lazyPart } from '@/core/lazyParts';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';
import { useEffectEvent } from '@/lib/hooks';

import { isOwner } from './isOwner';

const LockedContent = lazyPart(() =>
  import('./LockedContent').then(module => module.LockedContent),
);

/** Covers the app until the user has unlocked it with the device's own check. */
export function BiometricsSplash({ onUnlock }: { onUnlock: () => void }) {
  const t = useTranslation();
  const { triggerBiometricAuth, isAuthSkipped, isAuthenticating } = useBiometricAuth(onUnlock);
  const appState = useAppState();
  const lastState = useRef<AppStateStatus>(undefined);
  const offersAttempt = appState === 'active' && (!isAuthenticating || isAuthSkipped);

  // Don't prompt after "inactive", when the user has only opened the system's controls for a moment.
  const startByItself = useEffectEvent((from?: AppStateStatus) => {
    if (!isAuthenticating && appState === 'active' && from !== 'inactive') triggerBiometricAuth();
  });
  useLayoutEffect(() => {
    startByItself(lastState.current);
    // Browsers also report "inactive" when the app returns from the background.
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

enum BiometricAuthStatus {
  /** No attempt yet. */
  IDLE = 0,
  /** The system's prompt is open. */
  ACTIVE = 1,
  SUCCESS = 2,
  /** The authentication failed or the user cancelled it. */
  CANCEL = 3,
}

/** Authenticates the user with the device's own method. */
function useBiometricAuth(onSuccess: () => void) {
  const [status, setStatus] = useState(BiometricAuthStatus.IDLE);

  const triggerBiometricAuth = useCallback(async () => {
    setStatus(BiometricAuthStatus.ACTIVE);
    const success = await isOwner().catch(() => false);
    setStatus(success ? BiometricAuthStatus.SUCCESS : BiometricAuthStatus.CANCEL);
    if (success) onSuccess();
  }, [onSuccess]);

  return {
    triggerBiometricAuth,
    isAuthSkipped: status === BiometricAuthStatus.CANCEL,
    /** True from the first attempt on. */
    isAuthenticating: status !== BiometricAuthStatus.IDLE,
  };
}
