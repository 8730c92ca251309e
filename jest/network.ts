import { useSyncExternalStore } from 'react';

interface Report {
  type: string;
  isConnected: boolean;
}

const listeners = new Set<(report: Report) => void>();
let current: Report = { type: 'wifi', isConnected: true };

/** Tells the app that the device's connection changed. */
export function reportNetwork(isConnected: boolean, type = isConnected ? 'wifi' : 'none') {
  current = { type, isConnected };
  listeners.forEach(listener => listener(current));
}

const subscribe = (listener: (report: Report) => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Stands in for the device's network module, which tests don't have. */
export const netInfo = {
  configure: () => undefined,
  addEventListener(listener: (report: Report) => void) {
    listener(current);
    return subscribe(listener);
  },
  useNetInfo: () => useSyncExternalStore(subscribe, () => current),
};
