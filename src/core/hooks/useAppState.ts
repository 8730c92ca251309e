import { useSyncExternalStore } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

const subscribe = (onChange: () => void) => {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
};

export const useAppState = (): AppStateStatus =>
  useSyncExternalStore(subscribe, () => AppState.currentState);
