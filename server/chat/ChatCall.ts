import type { Chat } from './Chat';
import { ChatError } from './ChatError';
import type { Connection } from './connections/Connections';
import { findMessage } from './messages/messageView';
import type { Channel, Message } from './records';

export interface ChatCall<Body = unknown> {
  chat: Chat;
  /** Who acts. A server of the app acts in somebody's name and may do everything. */
  userId: string;
  isServer: boolean;
  parameters: Record<string, string>;
  query: URLSearchParams;
  body: Body;
  /** The uploaded file, where there is one. */
  file?: File;
  /** The caller's socket; absent before it is open. */
  connection?: Connection;
  /** Under which address the caller reached this service. */
  origin: string;
}

export interface ChatRoute {
  method: string;
  path: string;
  answer(call: ChatCall): object | Promise<object>;
}

/** The client is trusted to send the bodies that its protocol has. */
export const route = <Body>(
  method: string,
  path: string,
  answer: (call: ChatCall<Body>) => object | Promise<object>,
): ChatRoute => ({ method, path, answer });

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
  const message = findMessage(call.chat.state, call.parameters.id);
  if (!message) throw new ChatError('notFound', 'message not found');
  return { message, channel: ownChannel(call, call.chat.state.channels[message.cid]) };
}
