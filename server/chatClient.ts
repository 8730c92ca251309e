import { randomUUID } from 'node:crypto';

import { makeChatToken } from './chat/chatToken';
import { Refusal } from './http/checks';

/** One request to the chat service. Changes queue it with `queueRequest`, so that it can't get lost. */
export interface ChatRequest {
  method: 'POST' | 'DELETE';
  path: string;
  body?: object;
}

interface Channel {
  id: string;
  members: string[];
  /** Fields of our own. */
  data?: Record<string, unknown>;
}

const channelPath = (id: string) => `/channels/messaging/${id}`;
const post = (path: string, body: object): ChatRequest => ({ method: 'POST', path, body });

/** Requests from the app's own servers to the chat service. All of them can safely be repeated. */
export const chatRequests = {
  /** Creates the channel unless it exists, and adds members again who had left it. */
  openChannel: ({ id, members, data }: Channel) => [
    post(`${channelPath(id)}/query`, {
      data: { ...data, members, created_by_id: members[0] },
      state: false,
    }),
    post(channelPath(id), { add_members: members }),
  ],

  removeMembers: (channelId: string, userIds: string[]) =>
    post(channelPath(channelId), { remove_members: userIds }),

  deleteChannel: (channelId: string): ChatRequest => ({
    method: 'DELETE',
    path: channelPath(channelId),
  }),

  /** Also revokes the person's tokens and closes their connections. */
  deletePerson: (userId: string): ChatRequest => ({ method: 'DELETE', path: `/users/${userId}` }),

  /** Sends an event to the apps that a person has open, outside any channel. */
  sendEvent: (userId: string, event: object) => post(`/users/${userId}/event`, { event }),

  /** A message in one partner's name. */
  sendMessage: (channelId: string, userId: string, message: object) =>
    post(`${channelPath(channelId)}/message`, {
      message: { id: randomUUID(), ...message, user_id: userId },
    }),
};

interface ChatClientSettings {
  url: string;
  apiKey: string;
  secret: string;
}

interface Unread {
  /** Named by their `cid`, as "type:id". */
  channels: { channel_id: string; unread_count: number }[];
}

const WAIT_MS = 5_000;
const TOKEN_SECONDS = 3600;

/** The chat service's client for the app's own servers: it has the secret, and so all rights. */
export function chatClient({ url, apiKey, secret }: ChatClientSettings) {
  const now = () => Math.floor(Date.now() / 1000);

  const call = (method: string, path: string, body?: object, query?: Record<string, string>) =>
    fetch(`${url}${path}?${new URLSearchParams({ api_key: apiKey, ...query })}`, {
      method,
      headers: {
        'content-type': 'application/json',
        authorization: makeChatToken(secret, { server: true, exp: now() + 60 }),
        'stream-auth-type': 'jwt',
      },
      body: body && JSON.stringify(body),
      signal: AbortSignal.timeout(WAIT_MS),
    });

  return {
    userToken: (userId: string) =>
      makeChatToken(secret, { user_id: userId, iat: now(), exp: now() + TOKEN_SECONDS }),

    async send({ method, path, body }: ChatRequest) {
      const answer = await call(method, path, body);
      if (!answer.ok) throw new Refusal(answer.status, `${path}: ${await answer.text()}`);
    },

    /** How many messages a person hasn't read, by channel id; empty while the chat service doesn't answer. */
    async countUnread(userId: string): Promise<Record<string, number>> {
      const answer = await call('GET', '/unread', undefined, { user_id: userId }).catch(
        () => undefined,
      );
      if (!answer?.ok) return {};
      const { channels } = (await answer.json()) as Unread;
      return Object.fromEntries(
        channels.map(({ channel_id, unread_count }) => [channel_id.split(':')[1], unread_count]),
      );
    },
  };
}

export type ChatClient = ReturnType<typeof chatClient>;
