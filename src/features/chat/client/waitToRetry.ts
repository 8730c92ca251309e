import { AppState } from 'react-native';

import { onReconnect } from '@/services/network';

export const isInBackground = () => AppState.currentState === 'background';

/**
 * Calls back when a failed connection is worth another try: the app returns to the
 * foreground, or the network is back.
 */
export function onRetrySignal(callback: () => void): () => void {
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'active') callback();
  });
  const stopListening = onReconnect(callback);
  return () => {
    subscription.remove();
    stopListening();
  };
}

/** Resolves when a retry is worthwhile, after `longestMs`, or when `signal` is aborted. */
export const waitToRetry = (signal: AbortSignal, longestMs?: number) =>
  new Promise<void>(resolve => {
    const end = () => {
      stop();
      clearTimeout(timer);
      signal.removeEventListener('abort', end);
      resolve();
    };
    const stop = onRetrySignal(end);
    const timer = longestMs === undefined ? undefined : setTimeout(end, longestMs);
    signal.addEventListener('abort', end);
    if (signal.aborted) end();
  });
