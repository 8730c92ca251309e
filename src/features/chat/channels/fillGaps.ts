import type { Channel } from 'stream-chat';

import { logError } from '@/core/logging';

import { FIRST_PAGE } from './loadChannel';

async function loadAllAfter(channel: Channel, id: string): Promise<void> {
  const { messages } = await channel.query({ messages: { id_gt: id, limit: FIRST_PAGE } });
  const last = messages.at(-1);
  if (last && messages.length === FIRST_PAGE) await loadAllAfter(channel, last.id);
}

/**
 * After a break the client loads the newest few messages only: what came before them would be missing for good,
 * and what changed further up would look as before. Returns what ends it.
 */
export function fillGaps(channel: Channel): () => void {
  const client = channel.getClient();
  let lastKnownId: string | undefined;

  const catchUp = async () => {
    const { messages } = await channel.query({ messages: { limit: FIRST_PAGE } }, 'latest');
    const hasGap = lastKnownId && !messages.some(({ id }) => id === lastKnownId);
    if (lastKnownId && hasGap) await loadAllAfter(channel, lastKnownId);
    lastKnownId = undefined;
  };

  const subscriptions = [
    client.on('connection.changed', ({ online }) => {
      if (online) lastKnownId ??= channel.state.messages.at(-1)?.id;
    }),
    client.on('connection.recovered', () => {
      catchUp().catch(error => logError(error, 'Could not load what was missed'));
    }),
  ];
  return () => subscriptions.forEach(subscription => subscription.unsubscribe());
}
