import { AppState } from 'react-native';

const LONG_ABSENCE_MS = 15 * 60 * 1000;

/** Calls back when the app becomes active again after at least 15 minutes. */
export function onLongAbsence(callback: () => void): () => void {
  let previous = AppState.currentState;
  let leftAt = Infinity;
  const subscription = AppState.addEventListener('change', state => {
    if (previous === 'active' && state !== 'active') leftAt = Date.now();
    if (previous !== 'active' && state === 'active' && Date.now() - leftAt >= LONG_ABSENCE_MS) {
      callback();
    }
    previous = state;
  });
  return () => subscription.remove();
}
