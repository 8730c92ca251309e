import type { Channel, StreamChat } from 'stream-chat';

import { logError } from '@/core/logging';

import { onChatReconnect } from '../client/onChatReconnect';
import { waitToRetry } from '../client/waitToRetry';

/** The same number of messages is stored for reading offline. */
export const FIRST_PAGE = 100;
const OLDER_PAGE = 50;
const TRIES = 6;
const MAX_WAIT_MS = 32_000;

async function retry<T>(task: () => Promise<T>, signal: AbortSignal, most = TRIES): Promise<T> {
  for (let tries = 1; ; tries += 1) {
    try {
      return await task();
    } catch (error) {
      if (tries < most) await waitToRetry(signal, Math.min(2 ** tries * 1000, MAX_WAIT_MS));
      if (tries === most || signal.aborted) throw error;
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

/**
 * Loads a channel with its latest messages. Its events only arrive a little later, when it is being watched.
 */
export async function loadChannel(client: StreamChat, channelId: string, signal: AbortSignal) {
  const channel = await retry(() => findChannel(client, channelId), signal);
  retry(() => channel.watch({ presence: true }), signal).catch(() => {
    // The channel is watched again after the next reconnect.
  });
  return channel;
}

/** Retries until the next page is loaded, since the list asks for it only once. */
export const loadOlder = (channel: Channel, signal: AbortSignal) =>
  retry(
    async () => {
      const { messages, messagePagination } = channel.state;
      const oldest = messagePagination.hasPrev ? messages[0] : undefined;
      if (oldest) await channel.query({ messages: { id_lt: oldest.id, limit: OLDER_PAGE } });
    },
    signal,
    Infinity,
  );

async function loadAllAfter(channel: Channel, id: string): Promise<void> {
  const { messages } = await channel.query({ messages: { id_gt: id, limit: FIRST_PAGE } });
  const last = messages.at(-1);
  if (last && messages.length === FIRST_PAGE) await loadAllAfter(channel, last.id);
}

/**
 * After each reconnect, watches the channel again, loads the messages that were missed, and refreshes those that
 * may have changed. Returns a function that stops it.
 */
export function fillGaps(channel: Channel): () => void {
  const client = channel.getClient();
  const ended = new AbortController();
  let lastKnownId: string | undefined;

  const options = { presence: true, messages: { limit: FIRST_PAGE } };
  const catchUp = async () => {
    const { messages } = await retry(() => channel.watch(options), ended.signal);
    const hasGap = lastKnownId && !messages.some(({ id }) => id === lastKnownId);
    if (lastKnownId && hasGap) await loadAllAfter(channel, lastKnownId);
    lastKnownId = undefined;
  };

  const subscriptions = [
    client.on('connection.changed', ({ online }) => {
      if (online) lastKnownId ??= channel.state.messages.at(-1)?.id;
    }),
    onChatReconnect(client, () => {
      catchUp().catch(error => {
        if (!ended.signal.aborted) logError(error, 'Could not load what was missed');
      });
    }),
  ];
  return () => {
    ended.abort();
    subscriptions.forEach(subscription => subscription.unsubscribe());
  };
}
