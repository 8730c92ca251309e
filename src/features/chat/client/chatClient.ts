import { AppState } from 'react-native';
import { StreamChat } from 'stream-chat';

import { logError } from '@/core/logging';
import { STREAM } from '@/lib/config';
import { onReconnect } from '@/services/network';

import { connectUser } from './connectUser';

/** An unusual number on purpose: the filter for our logs recognises the client's timeouts by it. */
const TIMEOUT_MS = 9876;

const toErrorString = (extra?: object) =>
  extra &&
  Object.entries(extra)
    .map(([field, value]) => `${field}:${value};`)
    .join('');

function logger(level: string, message: string, extra?: Record<string, unknown>) {
  if (level === 'error') logError(message, toErrorString(extra));
}

interface Connection {
  userId: string;
  isConnected: boolean;
  /** Called when the user is connected. */
  waiting: (() => void)[];
  abort: () => void;
}

let client: StreamChat | undefined;
let current: Connection | undefined;
let disconnected: Promise<unknown> = Promise.resolve();

/** The client takes a while to forget the token, so the next user has to wait for this promise. */
const disconnect = () => {
  disconnected = Promise.allSettled([disconnected, client?.disconnectUser()]);
  return disconnected;
};

async function reopen(chat: StreamChat) {
  if (!current?.isConnected) return;
  try {
    const opening = chat.openConnection();
    // If the connection was still open, nothing was missed.
    if (!opening) return;
    await opening;
    await chat.recoverState();
  } catch (error) {
    // The client keeps trying, and loads what was missed when it succeeds.
    logger('error', 'Could not reopen the chat', { error });
  }
}

/** Closes the connection in the background, because the service sends pushes only to users without one. */
function followDevice(chat: StreamChat) {
  AppState.addEventListener('change', state => {
    if (state === 'background' && current?.isConnected) void chat.closeConnection();
    if (state === 'active') void reopen(chat);
  });
  // On phones the client isn't told that the network is back, and would notice only after half a minute.
  onReconnect(() => chat.wsConnection?.onlineStatusChanged({ type: 'online' } as Event));
}

function createClient() {
  const chat = new StreamChat(STREAM.API_KEY ?? '', {
    timeout: TIMEOUT_MS,
    warmUp: true,
    baseURL: STREAM.BASE_URL,
    logger,
  });
  followDevice(chat);
  return chat;
}

interface ChatUser {
  userId: string;
  name: string;
  onUserConnected: () => void;
}

async function switchTo({ userId, name, onUserConnected }: ChatUser, chat: StreamChat) {
  const ended = new AbortController();
  const waiting = [onUserConnected];
  const connection: Connection = {
    userId,
    isConnected: false,
    waiting,
    abort: () => ended.abort(),
  };
  const before = current;
  before?.abort();
  current = connection;
  await (before ? disconnect() : disconnected);
  const onSuccess = () => {
    connection.isConnected = true;
    waiting.forEach(tell => tell());
  };
  await connectUser(chat, { userId, name, onSuccess, disconnect, signal: ended.signal });
}

/** The app's only client. Connects the given user and disconnects any other. */
export function chatClient(user: ChatUser): StreamChat {
  client ??= createClient();
  if (user.userId && user.userId !== current?.userId) void switchTo(user, client);
  else if (current?.isConnected) user.onUserConnected();
  else current?.waiting.push(user.onUserConnected);
  return client;
}

export async function logoutChatUser() {
  current?.abort();
  current = undefined;
  if (client) await disconnect();
}
