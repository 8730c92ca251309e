import { ConversationsApi } from '@/core/api';
import { dataOf } from '@/core/requests';
import type { ConversationEntry, ConversationIdentity, ConversationItem } from '@contract/content';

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
export function createConversationFetcher() {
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
