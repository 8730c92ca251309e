import type { Channel, StreamChat } from 'stream-chat';

import { logError } from '@/core/logging';
import { isConnected } from '@/services/network';

import { refreshFeed } from '../channels/channelFeed';
import { nextChance } from '../client/chances';
import { outbox } from './outbox';
import type { UnsentMessage } from './outbox';

const LONGEST_PAUSE_MS = 30_000;
/** How often a service that answers with a fault of its own is asked. */
const TRIES = 3;

const statusOf = (error: unknown) => (error as { status?: number }).status;
/** Its answer got lost, so it was sent again. */
const isAlreadyThere = (error: unknown) => /already exists/i.test(String(error));

async function send(channel: Channel, { id, text, quoted }: UnsentMessage) {
  const { message } = await channel.sendMessage({ id, text, quoted_message_id: quoted?.id });
  if (channel.initialized) channel.state.addMessageSorted(message, true);
}

/** Tries until the service has the message or refuses it. Without a network it waits. */
async function deliver(channel: Channel, message: UnsentMessage, signal: AbortSignal) {
  for (let tries = 1, faults = 0; !signal.aborted; tries += 1) {
    try {
      if (isConnected()) {
        await send(channel, message);
        return outbox.remove(message.id);
      }
    } catch (error) {
      if (signal.aborted) return;
      if (isAlreadyThere(error)) {
        // It came as news, or comes with what is loaded after a break.
        return outbox.remove(message.id);
      }
      const status = statusOf(error);
      if (status) faults += 1;
      if (status && (status < 500 || faults === TRIES)) {
        logError(error, 'Could not send a chat message');
        return outbox.change(message.id, { hasFailed: true });
      }
    }
    await nextChance(signal, Math.min(1000 * 2 ** (tries - 1), LONGEST_PAUSE_MS));
  }
}

/** Sends what is written from now on until it is ended, in each channel one after the other. */
export function deliverMessages(client: StreamChat, coupleId: string): () => void {
  const ended = new AbortController();
  const busy = new Set<string>();

  const next = (channelId: string) =>
    outbox
      .read()
      .find(
        message =>
          message.channelId === channelId && message.coupleId === coupleId && !message.hasFailed,
      );

  async function work(channelId: string) {
    if (busy.has(channelId)) return;
    busy.add(channelId);
    const channel = client.channel('messaging', channelId);
    for (let message = next(channelId); message && !ended.signal.aborted;) {
      await deliver(channel, message, ended.signal);
      refreshFeed(channel);
      message = next(channelId);
    }
    busy.delete(channelId);
  }

  const start = () => new Set(outbox.read().map(message => message.channelId)).forEach(work);
  const unsubscribe = outbox.subscribe(start);
  start();
  return () => {
    ended.abort();
    unsubscribe();
  };
}
