import { StreamChat } from 'stream-chat';

import { makeChatToken, type TokenClaims } from './chatToken';
import { startChat, type RunningChat } from './startChat';

const apiKey = 'local';
const secret = 'only-for-tests';

/** A chat service for all tests of a file, and real clients for it. */
export function chatForTests() {
  let chat: RunningChat;
  const clients: StreamChat[] = [];
  const open = (key?: string) => {
    const client = new StreamChat(apiKey, key, { baseURL: chat.url, allowServerSideConnect: true });
    clients.push(client);
    return client;
  };
  const token = (userId: string, claims: TokenClaims = {}) =>
    makeChatToken(secret, { user_id: userId, ...claims });

  beforeAll(async () => {
    chat = await startChat({ apiKey, secret });
  });
  afterAll(async () => {
    await Promise.all(clients.map(client => client.disconnectUser()));
    await chat.close();
  });

  return {
    service: () => chat,
    token,
    newClient: () => open(),
    /** The client of the app's own servers, which may do everything. */
    server: () => open(secret),
    async connect(id: string) {
      const client = open();
      await client.connectUser({ id, name: id }, token(id));
      return client;
    },
  };
}

/** Waits until the condition holds, for example until an event has arrived. */
export async function until(isTrue: () => boolean | undefined) {
  for (const end = Date.now() + 60_000; Date.now() < end;) {
    if (isTrue()) return;
    await new Promise(resolve => setTimeout(resolve, 10));
  }
  throw new Error(`Never came true: ${isTrue}`);
}
