import type { ChatEvent } from '@/core/realtime';

/** Replaces the chat's connection. Use `emit` to send events to its listeners. */
export function chatConnection(unread = 0) {
  const listeners = new Set<(event: ChatEvent) => void>();
  return {
    user: { total_unread_count: unread },
    on(listener: (event: ChatEvent) => void) {
      listeners.add(listener);
      return { unsubscribe: () => void listeners.delete(listener) };
    },
    emit: (event: ChatEvent) => listeners.forEach(listener => listener(event)),
    countListeners: () => listeners.size,
  };
}
