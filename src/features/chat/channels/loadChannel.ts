import type { Channel, StreamChat } from 'stream-chat';

import { nextChance } from '../client/chances';

/** As many as are kept for reading without a connection. */
export const FIRST_PAGE = 100;
const TRIES = 6;

async function retry<T>(task: () => Promise<T>, signal: AbortSignal): Promise<T> {
  for (let tries = 1; ; tries += 1) {
    try {
      return await task();
    } catch (error) {
      if (tries === TRIES || signal.aborted) throw error;
      await nextChance(signal, 2 ** tries * 1000);
    }
  }
}

async function findChannel(client: StreamChat, channelId: string): Promise<Channel> {
  const [channel] = await client.queryChannels({ cid: `messaging:${channelId}` }, [], {
    state: true,
    watch: false,
    limit: 1,
    message_limit: FIRST_PAGE,
  });
  if (!channel) throw new Error("Couldn't connect to channel");
  return channel;
}

/** Finds the channel with its latest messages; what happens in it is heard from a moment later on. */
export async function loadChannel(client: StreamChat, channelId: string, signal: AbortSignal) {
  const channel = await retry(() => findChannel(client, channelId), signal);
  retry(() => channel.watch({ presence: true }), signal).catch(() => {
    // The next connection watches it anew.
  });
  return channel;
}
