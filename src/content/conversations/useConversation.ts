import { dequal } from 'dequal/lite';
import { useEffect } from 'react';

import { useApi, useApiMutate } from '@/core/cache';
import { useUserLocale } from '@/core/dates';
import { useSkipFirstRenderEffect } from '@/core/hooks';
import { useCurrentPairing } from '@/core/profile';
import type { ConversationIdentity, ConversationItem } from '@contract/content';

import { useEditItem } from '../copies';
import { getIsAnswered } from '../rules';
import { createConversationFetcher } from './conversationFetcher';

const ASK_AGAIN_MS = 5000;

interface Held {
  identity: ConversationIdentity;
  /** Absent when the service doesn't know the conversation. */
  item?: ConversationItem;
  /** How many messages the chat had when it was fetched. */
  prevMessageCount?: number;
}

interface Options extends ConversationIdentity {
  /** Of the conversation's chat, hidden ones included: each answer adds one. */
  messageCount?: number;
}

const fetchConversation = createConversationFetcher();

/** What belongs to a chat channel. It is fetched when it is missing, and until both have answered with each message. */
export function useConversation({ id, type, messageCount }: Options) {
  const { coupleId } = useCurrentPairing();
  const { languageTag } = useUserLocale();
  const editItem = useEditItem();
  const mutate = useApiMutate();
  const key = id ? (`conversation_${id}_${coupleId}_key` as const) : null;

  /** Brings the other copies up to date, and what was being fetched with one of them afterwards. */
  const share = async ({ item }: Held) => {
    if (!item) return;
    const overtaken = await editItem(type, id, copy =>
      dequal(copy, item) ? copy : (item as typeof copy),
    );
    for (const other of overtaken) if (other !== key) void mutate(other);
  };
  const { data, refresh, isValidating } = useApi<Held>(
    key,
    async () => {
      const item = (await fetchConversation({ id, type })) ?? data?.item;
      return { identity: { id, type }, item, prevMessageCount: messageCount };
    },
    {
      revalidateOnMount: false,
      revalidateOnFocus: false,
      swrOptions: {
        dedupingInterval: 750,
        onSuccess: held => void share(held),
      },
    },
  );
  const item = data?.item;

  const hasNews = !getIsAnswered({ item, type }) && data?.prevMessageCount !== messageCount;
  useEffect(() => {
    if (hasNews) void refresh();
  }, [hasNews, messageCount, refresh]);

  const isMissing = !item && !isValidating;
  useEffect(() => {
    if (!isMissing) return;
    const timer = setTimeout(() => void refresh(), ASK_AGAIN_MS);
    return () => clearTimeout(timer);
  }, [isMissing, refresh]);

  useSkipFirstRenderEffect(() => refresh(), [languageTag]);
  return item;
}
