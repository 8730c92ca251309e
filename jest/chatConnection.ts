import type { ChatEvent } from '@/core/realtime';

/** In place of the chat's connection: its listeners hear what the test tells them. */
export function chatConnection(unread = 0) {
  const listeners = new Set<(event: ChatEvent) => void>();
  return {
    user: { total_unread_count: unread },
    on(listener: (event: ChatEvent) => void) {
      listeners.add(listener);
      return { unsubscribe: () => void listeners.delete(listener) };
    },
    tell: (event: ChatEvent) => listeners.forEach(listener => listener(event)),
    countListeners: () => listeners.size,
  };
}
