import { z } from 'zod';

import type { Chat } from './Chat';
import { ChatError } from './ChatError';
import type { Connection } from './connections/Connections';
import type { Channel, Message } from './records';

export interface ChatCall<Body = unknown> {
  chat: Chat;
  /** The user who acts. A server of the app acts in a user's name and may do everything. */
  userId: string;
  isServer: boolean;
  parameters: Record<string, string>;
  query: URLSearchParams;
  body: Body;
  /** The caller's socket; absent before it is open. */
  connection?: Connection;
  /** The address at which the caller reached this service. */
  origin: string;
}

export interface ChatRoute {
  method: string;
  path: string;
  body: z.ZodType;
  /** The request is a form with a file. The file is stored first, and `body` is its name. */
  takesFile?: boolean;
  answer(call: ChatCall): object;
}

export const route = (
  method: string,
  path: string,
  answer: (call: ChatCall) => object,
): ChatRoute => ({ method, path, body: z.unknown(), answer });

export const routeWithBody = <Body>(
  method: string,
  path: string,
  body: z.ZodType<Body>,
  answer: (call: ChatCall<Body>) => object,
): ChatRoute => ({ method, path, body, answer });

export function checkServer({ isServer }: ChatCall<unknown>) {
  if (!isServer) throw new ChatError('notAllowed', 'only servers of the app may do this');
}

type Asking = Pick<ChatCall, 'chat' | 'userId' | 'isServer' | 'parameters'>;

const ownChannel = ({ userId, isServer }: Asking, channel: Channel | undefined): Channel => {
  if (!channel) throw new ChatError('notFound', 'channel not found');
  if (!isServer && !channel.members.includes(userId))
    throw new ChatError('notAllowed', 'not a member of the channel');
  return channel;
};

export const channelOf = (call: Asking): Channel => {
  const { type, id } = call.parameters;
  return ownChannel(call, call.chat.state.channels[`${type}:${id}`]);
};

export function messageOf(call: Asking): { message: Message; channel: Channel } {
  const message = call.chat.state.messages[call.parameters.id ?? ''];
  if (!message) throw new ChatError('notFound', 'message not found');
  return { message, channel: ownChannel(call, call.chat.state.channels[message.cid]) };
}
