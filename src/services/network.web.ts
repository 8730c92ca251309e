import { useSyncExternalStore } from 'react';

/** The state of this moment, for code outside of components. */
export const isConnected = () => navigator.onLine;

function onChange(callback: () => void) {
  window.addEventListener('online', callback);
  window.addEventListener('offline', callback);
  return () => {
    window.removeEventListener('online', callback);
    window.removeEventListener('offline', callback);
  };
}

export const useIsConnected = () => useSyncExternalStore(onChange, isConnected);

/** Calls back whenever the browser is online again. Returns a function that unsubscribes. */
export function onReconnect(callback: () => void): () => void {
  window.addEventListener('online', callback);
  return () => window.removeEventListener('online', callback);
}
