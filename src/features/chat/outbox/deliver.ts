import type { Channel, StreamChat } from 'stream-chat';

import { logError } from '@/core/logging';
import { isRefused } from '@/core/requests';
import { isConnected } from '@/services/network';

import { refreshFeed } from '../channels/channelFeed';
import { isInBackground, onRetrySignal, waitToRetry } from '../client/waitToRetry';
import { escapeCommand } from '../escapeCommand';
import { outbox } from './outbox';
import type { UnsentMessage } from './outbox';
import { uploadPhotos } from './uploadPhotos';

const MAX_PAUSE_MS = 30_000;
/** How often to try if the service answers with a server error, or doesn't get a photo. */
const TRIES = 3;
/** By then the chat has loaded the sent message. */
const FORGET_AFTER_MS = 5000;

const statusOf = (error: unknown) => (error as { status?: number }).status;

/** Whether a photo fails to upload for another reason than the network, such as a missing file. */
const isPhotoFault = (channel: Channel, { photos }: UnsentMessage) =>
  Boolean(photos?.some(({ url }) => !url) && channel.getClient().wsConnection?.isHealthy);

async function post(channel: Channel, message: UnsentMessage) {
  const { id, quoted } = message;
  const text = escapeCommand(message.text);
  const attachments = await uploadPhotos(channel, message);
  try {
    const content = { id, text, attachments, quoted_message_id: quoted?.id };
    const reply = await channel.sendMessage(content);
    // The service has blocked the text, and stored nothing.
    if (reply.message.type === 'error')
      throw Object.assign(new Error('The service refused the text'), { status: 400 });
    if (!channel.initialized) return;
    channel.state.addMessageSorted(reply.message, true);
    refreshFeed(channel);
  } catch (error) {
    // The reply to an earlier attempt was lost. The message itself arrives like any other.
    if (!/already exists/i.test(String(error))) throw error;
    if (message.isEdited) await channel.getClient().partialUpdateMessage(id, { set: { text } });
  }
}

async function withdraw(channel: Channel, { id }: UnsentMessage) {
  try {
    await channel.getClient().deleteMessage(id);
  } catch (error) {
    // Usually the service doesn't know the message.
    if (!statusOf(error)) throw error;
  }
}

/** Repeats it if the user changes or deletes the message in the meantime. */
async function send(channel: Channel, message: UnsentMessage): Promise<void> {
  await (message.isDeleted ? withdraw : post)(channel, message);
  const now = outbox.find(message.id);
  if (now && (now.text !== message.text || now.isDeleted !== message.isDeleted))
    await send(channel, now);
}

/** Another tab may have sent the message in the meantime. */
const isDue = ({ hasFailed, isDeleted, isSent }: UnsentMessage) =>
  !isSent && (isDeleted || !hasFailed);

/** Tries until the service has the message or refuses it. Without a network it waits. */
async function deliver(channel: Channel, id: string, signal: AbortSignal) {
  let faults = 0;
  for (let tries = 0; ; tries += 1) {
    if (tries || !isConnected())
      await waitToRetry(signal, Math.min(1000 * 2 ** tries, MAX_PAUSE_MS));
    const message = outbox.find(id);
    if (signal.aborted || !message || !isDue(message)) return;
    if (!isConnected()) continue;
    try {
      await send(channel, message);
      outbox.change(id, { isSent: true });
      setTimeout(() => outbox.forget(id), FORGET_AFTER_MS);
      return;
    } catch (error) {
      const status = statusOf(error);
      if (status ? status >= 500 : isPhotoFault(channel, outbox.find(id) ?? message)) faults += 1;
      if (isRefused({ status }) || faults === TRIES) {
        logError(error, 'Could not send a chat message');
        return outbox.change(id, { hasFailed: true });
      }
    }
  }
}

/**
 * Sends queued messages from now on, one after the other in each channel. Returns a function that stops it.
 */
export function deliverMessages(client: StreamChat, coupleId: string): () => void {
  const ended = new AbortController();
  const busy = new Set<string>();

  const readDue = () =>
    outbox.read().filter(message => message.coupleId === coupleId && isDue(message));
  const nextIn = (channelId: string) => readDue().find(message => message.channelId === channelId);

  async function work(channelId: string) {
    if (busy.has(channelId)) return;
    busy.add(channelId);
    for (let next = nextIn(channelId); next && !ended.signal.aborted; next = nextIn(channelId))
      await deliver(client.channel('messaging', channelId), next.id, ended.signal);
    busy.delete(channelId);
  }

  /** A hidden tab leaves new messages to the tab where they are written, until it is shown. */
  const start = () => {
    if (!isInBackground()) new Set(readDue().map(message => message.channelId)).forEach(work);
  };
  outbox
    .read()
    .filter(message => message.isSent)
    .forEach(({ id }) => outbox.forget(id));
  const unsubscribers = [outbox.subscribe(start), onRetrySignal(start)];
  start();
  return () => {
    ended.abort();
    unsubscribers.forEach(unsubscribe => unsubscribe());
  };
}

/** Resolves when all messages are sent or have failed. Without a network it doesn't wait for them. */
export const untilDelivered = () =>
  new Promise<void>(resolve => {
    const check = () => {
      if (isConnected() && outbox.read().some(isDue)) return;
      unsubscribe();
      resolve();
    };
    const unsubscribe = outbox.subscribe(check);
    check();
  });
