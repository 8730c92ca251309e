import { useEffect } from 'react';

import { ConversationsApi } from '@/core/api';
import { useApi, useGetFromApiCache } from '@/core/cache';
import { useUserLocale } from '@/core/dates';
import { useCurrentPairing } from '@/core/profile';
import { dataOf } from '@/core/requests';
import { runLater } from '@/lib/utils';
import type { ConversationIdentity, ConversationItem, ConversationEntry } from '@contract/content';

import { cacheKeys, useReplaceItem } from '../items';
import { getIsAnswered } from '../rules';

const ASK_AGAIN_MS = 5000;

interface Held {
  identity: ConversationIdentity;
  /** Absent when the service doesn't know the conversation. */
  item?: ConversationItem;
  /** How many messages the chat had when it was fetched. */
  prevMessageCount?: number;
  /** The language in which it was fetched. */
  languageTag?: string;
}

interface Options extends ConversationIdentity {
  /**
   * The number of messages in the conversation's chat. It includes hidden
   * ones, of which each answer adds one.
   */
  messageCount?: number;
}

const fetchConversation = createConversationFetcher();

/**
 * The conversation that belongs to a chat channel. It is fetched if it isn't cached in the user's language, and again
 * with every new message until both partners have answered.
 */
export function useConversation({ id, type, messageCount }: Options) {
  const { coupleId } = useCurrentPairing();
  const { languageTag } = useUserLocale();
  const replaceItem = useReplaceItem();
  const getFromCache = useGetFromApiCache();
  const key = id ? `${cacheKeys.conversation(id)}${coupleId}_key` : null;

  const getItem = () => (key ? getFromCache<Held>(key)?.item : undefined);
  /** Updates the other cached copies of the item. */
  const share = () => {
    // Read it from the cache, as it may have changed since it was fetched.
    const item = getItem();
    if (item) replaceItem(type, item);
  };
  const { data, refresh, isValidating } = useApi<Held>(
    key,
    async () => {
      const item = (await fetchConversation({ id, type })) ?? getItem();
      return { identity: { id, type }, item, prevMessageCount: messageCount, languageTag };
    },
    {
      revalidateOnMount: false,
      revalidateOnFocus: false,
      swrOptions: {
        dedupingInterval: 750,
        // Deferred, because lists fetch many conversations at once while the user scrolls.
        onSuccess: () => void runLater(share, 0),
      },
    },
  );
  const item = data?.item;

  const hasNews = !getIsAnswered({ item, type }) && data?.prevMessageCount !== messageCount;
  const isOutdated = hasNews || data?.languageTag !== languageTag;
  useEffect(() => {
    if (isOutdated) void refresh();
  }, [isOutdated, messageCount, languageTag, refresh]);

  const isMissing = !item && !isValidating;
  useEffect(() => {
    if (!isMissing) return;
    const timer = setTimeout(() => void refresh(), ASK_AGAIN_MS);
    return () => clearTimeout(timer);
  }, [isMissing, refresh]);

  return item;
}

const COLLECTING_MS = 750;

type Found = ConversationItem | undefined;

interface Waiter {
  identity: ConversationIdentity;
  item: Promise<Found>;
  resolve: (item: Found) => void;
  reject: (reason: unknown) => void;
}

function newWaiter(identity: ConversationIdentity): Waiter {
  let settle!: Pick<Waiter, 'resolve' | 'reject'>;
  const item = new Promise<Found>((resolve, reject) => (settle = { resolve, reject }));
  return { identity, item, ...settle };
}

/**
 * Batches the requests of a list's rows: collects ids until there was no new one for a moment, and then
 * fetches all of them with one request. Conversations that the service doesn't know are undefined.
 */
function createConversationFetcher() {
  let waiting = new Map<string, Waiter>();
  let timer: ReturnType<typeof setTimeout>;

  const send = async () => {
    const batch = [...waiting.values()];
    waiting = new Map();
    try {
      const identities = batch.map(({ identity }) => identity);
      const entries = await dataOf<{ conversations: ConversationEntry[] }, ConversationEntry[]>(
        ConversationsApi.fetchConversations(identities),
        ({ conversations }) => conversations,
      );
      const items = new Map(entries.map(({ identity, item }) => [identity.id, item]));
      batch.forEach(({ identity, resolve }) => resolve(items.get(identity.id)));
    } catch (error) {
      batch.forEach(({ reject }) => reject(error));
    }
  };

  return (identity: ConversationIdentity): Promise<Found> => {
    const known = waiting.get(identity.id);
    if (known) return known.item;
    clearTimeout(timer);
    timer = setTimeout(send, COLLECTING_MS);
    const waiter = newWaiter(identity);
    waiting.set(identity.id, waiter);
    return waiter.item;
  };
}
