import { useMemo } from 'react';
import type { Channel } from 'stream-chat';

import { useChannelFeed } from './channels/channelFeed';
import type { ChatMessageRecord } from './channels/hiddenMessages';
import { useOfflineCopy } from './channels/offlineCopy';
import { useUnsentMessages } from './outbox/outbox';
import type { UnsentMessage } from './outbox/outbox';
import { toAttachment } from './outbox/uploadPhotos';

const NONE: ChatMessageRecord[] = [];

/** Converts an unsent message to the format of the list. */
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
 * All messages shown in a channel, oldest first: those of the service (or the stored copy if there is no
 * connection), followed by unsent ones. Undefined if nothing is known about the channel.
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
    const ids = new Set(received.map(({ id }) => id));
    return [...received, ...unsent.filter(({ id }) => !ids.has(id)).map(toMessage)];
  }, [known, unsent]);
}
