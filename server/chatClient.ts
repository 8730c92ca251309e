import { makeChatToken } from './chat/chatToken';

interface ChatClientSettings {
  url: string;
  apiKey: string;
  secret: string;
}

interface Channel {
  id: string;
  members: string[];
  /** Fields of our own. */
  data?: Record<string, unknown>;
}

const WAIT_MS = 5_000;

/** The chat service as the app's own servers use it: with the secret, so with every right. */
export function chatClient({ url, apiKey, secret }: ChatClientSettings) {
  const post = async (path: string, body: object, expectedFailure?: number) => {
    const answer = await fetch(`${url}${path}?api_key=${encodeURIComponent(apiKey)}`, {
      method: 'POST',
      headers: {
        'content-type': 'application/json',
        authorization: makeChatToken(secret, { server: true }),
        'stream-auth-type': 'jwt',
      },
      body: JSON.stringify(body),
      signal: AbortSignal.timeout(WAIT_MS),
    });
    if (!answer.ok && answer.status !== expectedFailure)
      throw new Error(`The chat service refused ${path} with ${answer.status}`);
  };

  return {
    userToken: (userId: string) => makeChatToken(secret, { user_id: userId }),

    /** Makes the channel unless it is there, and lets back in who had left it. */
    openChannel: async ({ id, members, data }: Channel) => {
      await post(`/channels/messaging/${id}/query`, {
        data: { ...data, members, created_by_id: members[0] },
        state: false,
      });
      await post(`/channels/messaging/${id}`, { add_members: members });
    },

    /** There is nobody to remove from a channel that was never opened. */
    removeMembers: (channelId: string, userIds: string[]) =>
      post(`/channels/messaging/${channelId}`, { remove_members: userIds }, 404),

    /** A message in one partner's name. */
    write: (channelId: string, userId: string, message: object) =>
      post(`/channels/messaging/${channelId}/message`, {
        message: { ...message, user_id: userId },
      }),
  };
}

export type ChatClient = ReturnType<typeof chatClient>;
