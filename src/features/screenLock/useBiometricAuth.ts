import { useCallback, useState } from 'react';

import { biometrics } from '@/services/biometrics';

enum BiometricAuthStatus {
  /** No attempt yet. */
  IDLE = 0,
  /** The prompt of the system is up. */
  ACTIVE = 1,
  SUCCESS = 2,
  /** It failed, or the user gave up. */
  CANCEL = 3,
}

const isOwner = async () => {
  try {
    return (await biometrics.authenticate()).success;
  } catch {
    return false;
  }
};

/** Lets the device check that its owner is using it. */
export function useBiometricAuth(onSuccess: () => void) {
  const [status, setStatus] = useState(BiometricAuthStatus.IDLE);

  const triggerBiometricAuth = useCallback(async () => {
    setStatus(BiometricAuthStatus.ACTIVE);
    const success = await isOwner();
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
