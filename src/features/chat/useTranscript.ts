import { useMemo } from 'react';
import type { Channel } from 'stream-chat';

import { useChannelFeed } from './channels/channelFeed';
import type { ChatMessageRecord } from './channels/hiddenMessages';
import { useOfflineCopy } from './channels/offlineCopy';
import { useUnsentMessages } from './outbox/outbox';
import type { UnsentMessage } from './outbox/outbox';
import { toAttachment } from './outbox/uploadPhotos';

const NONE: ChatMessageRecord[] = [];

/** An unsent message as the list draws it. */
const toMessage = ({ id, userId, text, quoted, ...unsent }: UnsentMessage) =>
  ({
    id,
    text,
    type: 'regular',
    user: { id: userId },
    quoted_message: quoted,
    attachments: unsent.photos?.map(toAttachment),
    created_at: new Date(unsent.writtenAt),
    status: unsent.hasFailed ? 'failed' : unsent.isSent ? 'received' : 'sending',
  }) as ChatMessageRecord;

/**
 * All that is shown of a channel, oldest first: what the service has or, without a connection, what it had,
 * and below it what isn't sent yet. Nothing when nothing is known of the channel.
 */
export function useTranscript(channelId: string | undefined, channel: Channel | undefined) {
  const live = useChannelFeed(channel);
  const copy = useOfflineCopy(channelId);
  const unsent = useUnsentMessages(channelId);
  const known = channel ? live : copy;

  return useMemo(() => {
    if (!known && !unsent.length) return undefined;
    const received = known ?? NONE;
    if (!unsent.length) return received;
    const latest = new Set(received.slice(-unsent.length - 20).map(({ id }) => id));
    return [...received, ...unsent.filter(({ id }) => !latest.has(id)).map(toMessage)];
  }, [known, unsent]);
}
