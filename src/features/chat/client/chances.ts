import { AppState } from 'react-native';

import { onReconnect } from '@/services/network';

/** Calls back when a connection that failed may succeed: the app comes back, or the network does. */
export function onChance(callback: () => void): () => void {
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'active') callback();
  });
  const stopListening = onReconnect(callback);
  return () => {
    subscription.remove();
    stopListening();
  };
}

/** Settles at the next chance, after the longest wait, or once nobody waits any more. */
export const nextChance = (signal: AbortSignal, longestMs?: number) =>
  new Promise<void>(resolve => {
    const end = () => {
      stop();
      clearTimeout(timer);
      signal.removeEventListener('abort', end);
      resolve();
    };
    const stop = onChance(end);
    const timer = longestMs === undefined ? undefined : setTimeout(end, longestMs);
    signal.addEventListener('abort', end);
    if (signal.aborted) end();
  });
