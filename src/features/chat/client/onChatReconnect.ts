import type { StreamChat } from 'stream-chat';

/** Calls back after each reconnect, as events may have been missed. */
export const onChatReconnect = (client: StreamChat, callback: () => void) =>
  // The client accepts requests only after the event.
  client.on('connection.recovered', () => queueMicrotask(callback));
