import { useEffect, useMemo } from 'react';
import type { Channel } from 'stream-chat';

import { useApiCache, useCachedApi, useFilterAndInvalidateCache } from '@/core/cache';
import { useCurrentPairing } from '@/core/profile';
import { useEffectEvent } from '@/lib/hooks';

import { messagesOf, useChannelFeed } from './channelFeed';
import type { ChatMessageRecord } from './hiddenMessages';
import { FIRST_PAGE } from './loadChannel';

const PREFIX = 'chat_messages_';
/** The cache key for what the list of conversations shows of their chats, with the couple's id. */
export const CHAT_LIST_KEY = 'chat_list';
const WRITE_AFTER_MS = 500;

interface Copy {
  coupleId: string;
  messages: object[];
}

const isOfCouple = (key: string) => key.startsWith(PREFIX) || key === CHAT_LIST_KEY;

/** The fields that are needed to show a message. The client's own data would take up most of the space. */
const FIELDS = [
  'id',
  'type',
  'text',
  'attachments',
  'created_at',
  'latest_reactions',
  'silent',
  'data',
  'related_notification',
] as const;

const toStored = (message: ChatMessageRecord) => ({
  ...Object.fromEntries(FIELDS.map(field => [field, message[field]])),
  user: message.user && { id: message.user.id, name: message.user.name },
  quoted_message: message.quoted_message && {
    id: message.quoted_message.id,
    type: message.quoted_message.type,
    text: message.quoted_message.text,
    attachments: message.quoted_message.attachments,
    user: message.quoted_message.user,
    related_notification: (message.quoted_message as ChatMessageRecord).related_notification,
  },
});

const fromStored = (stored: object) => {
  const message = stored as ChatMessageRecord;
  return { ...message, status: 'received', created_at: new Date(message.created_at) };
};

const pending = new WeakSet<Channel>();

/** Keeps the latest messages on the device, so that the chat opens without a connection. */
export function useKeepOfflineCopy(channel: Channel | undefined) {
  const messages = useChannelFeed(channel);
  const { coupleId } = useCurrentPairing();
  const cache = useApiCache();
  const getPresentCouple = useEffectEvent(() => coupleId);

  useEffect(() => {
    if (!channel || !messages.length || pending.has(channel)) return;
    pending.add(channel);
    setTimeout(() => {
      pending.delete(channel);
      // The user may have signed out or left the partner in the meantime.
      if (channel.disconnected || getPresentCouple() !== coupleId) return;
      const latest = messagesOf(channel).slice(-FIRST_PAGE).map(toStored);
      cache.set(PREFIX + channel.id, { data: { coupleId, messages: latest } satisfies Copy });
    }, WRITE_AFTER_MS);
  }, [channel, messages, coupleId, cache]);
}

export function useOfflineCopy(channelId: string | undefined): ChatMessageRecord[] | undefined {
  const copy = useCachedApi<Copy>(PREFIX + channelId);
  const { coupleId } = useCurrentPairing();
  return useMemo(
    () => (copy?.coupleId === coupleId ? copy.messages.map(fromStored) : undefined),
    [copy, coupleId],
  );
}

/** Deletes the stored chats of a former couple. */
export function useForgetFormerChats() {
  const { isTwained, coupleId } = useCurrentPairing();
  const cache = useApiCache();
  const forget = useFilterAndInvalidateCache();
  useEffect(() => {
    forget(key => {
      if (!isOfCouple(key)) return false;
      const copy = cache.get(key)?.data as Copy | undefined;
      return !isTwained || copy?.coupleId !== coupleId;
    });
  }, [isTwained, coupleId, cache, forget]);
}
