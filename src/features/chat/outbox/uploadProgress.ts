import { useSyncExternalStore } from 'react';

const uploads = new Map<string, number>();
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** How much of a message's photos the service has, from 0 to 1; nothing ends the report. */
export function setUploadProgress(messageId: string, progress: number | undefined) {
  if (progress === undefined) uploads.delete(messageId);
  else uploads.set(messageId, progress);
  listeners.forEach(tell => tell());
}

export const useUploadProgress = (messageId: string) =>
  useSyncExternalStore(subscribe, () => uploads.get(messageId));
