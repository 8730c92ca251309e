import { useSyncExternalStore } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

/** Returns a function that unsubscribes. */
export const followAppState = (onChange: () => void) => {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
};

export const useAppState = (): AppStateStatus =>
  useSyncExternalStore(followAppState, () => AppState.currentState);
