import { dequal } from 'dequal/lite';
import { useEffect } from 'react';

import { ConversationsApi } from '@/core/api';
import { useApi, useApiMutate, useGetFromApiCache } from '@/core/cache';
import { useUserLocale } from '@/core/dates';
import { useSkipFirstRenderEffect } from '@/core/hooks';
import { useCurrentPairing } from '@/core/profile';
import { dataOf } from '@/core/requests';
import { runLater } from '@/lib/utils';
import type { ConversationIdentity, ConversationItem, ConversationEntry } from '@contract/content';

import { useEditItem } from '../copies';
import { getIsAnswered } from '../rules';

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
  const getFromCache = useGetFromApiCache();
  const key = id ? (`conversation_${id}_${coupleId}_key` as const) : null;

  /** Brings the other copies up to date, and what was being fetched with one of them afterwards. */
  const share = async () => {
    // As it is by then: the user may have changed it since it was fetched.
    const item = key && getFromCache<Held>(key)?.item;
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
        // Lists of conversations fetch many at once, while the user scrolls.
        onSuccess: () => void runLater(() => void share(), 0),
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
 * Collects what the rows of a list ask for and fetches it with one request, once nothing more was asked for
 * during a moment. What the service doesn't know comes back as nothing.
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
