import { useEffect } from 'react';
import { AppState } from 'react-native';

import { useEffectEvent } from '@/lib/hooks';

/**
 * Runs whenever the app leaves the foreground, and once more when it passes through "inactive" on
 * its way to the background. It doesn't wait for a render, so that the screen lock is up in time.
 */
export const useOnBackground = (fn: () => void): void => {
  const onLeave = useEffectEvent(fn);
  useEffect(() => {
    let hasBeenActive = AppState.currentState === 'active';
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') hasBeenActive = true;
      else if (hasBeenActive) onLeave();
    });
    return () => subscription.remove();
  }, []);
};
