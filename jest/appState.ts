import { act } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

const listeners = new Set<(state: AppStateStatus) => void>();

jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
  listeners.add(listener);
  return { remove: () => listeners.delete(listener) };
});
AppState.currentState = 'active';

export const countAppStateListeners = () => listeners.size;

/** Moves the app through these states, as the device would. */
export const moveTo = (...states: AppStateStatus[]) =>
  states.forEach(state =>
    act(() => {
      AppState.currentState = state;
      listeners.forEach(listener => listener(state));
    }),
  );
