import { ConversationsApi } from '@/core/api';
import { dataOf } from '@/core/requests';
import type { ConversationEntry, ConversationIdentity, ConversationItem } from '@contract/content';

const COLLECTING_MS = 750;

interface Waiter {
  identity: ConversationIdentity;
  resolve: (item?: ConversationItem) => void;
  reject: (reason: unknown) => void;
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

  return (identity: ConversationIdentity) => {
    if (!identity.id || waiting.has(identity.id)) return Promise.resolve(undefined);
    clearTimeout(timer);
    timer = setTimeout(send, COLLECTING_MS);
    return new Promise<ConversationItem | undefined>((resolve, reject) => {
      waiting.set(identity.id, { identity, resolve, reject });
    });
  };
}
