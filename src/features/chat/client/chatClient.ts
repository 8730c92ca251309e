import { AppState } from 'react-native';
import { StreamChat } from 'stream-chat';

import { CHAT_TIMEOUT_MS, logError } from '@/core/logging';
import { STREAM } from '@/lib/config';

import { connectUser } from './connectUser';
import { isInBackground, onRetrySignal } from './waitToRetry';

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

/** It has no user, so a connection that belongs to it can't open. */
const unusedClient = new StreamChat('');

/**
 * Closes the connection for good. The client alone would open it again when the network changes or its next
 * retry is due, and would leave a socket open that was still connecting.
 */
function closeConnection(chat: StreamChat) {
  const connection = chat.wsConnection;
  const socket = connection?.ws;
  const closed = chat.closeConnection();
  socket?.close();
  connection?.setClient(unusedClient);
  return closed;
}

/** The client takes a while to forget the token, so the next user has to wait for this promise. */
const disconnect = () => {
  const closed = client && [closeConnection(client), client.disconnectUser()];
  disconnected = Promise.allSettled([disconnected, ...(closed ?? [])]);
  return disconnected;
};

/** Opens the connection unless it is open, and loads what was missed. */
async function reopen(chat: StreamChat) {
  if (!current?.isConnected || isInBackground() || chat.wsConnection?.isHealthy) return;
  void closeConnection(chat);
  const opening = chat.openConnection();
  const connection = chat.wsConnection;
  try {
    await opening;
    // If it was replaced in the meantime, the next connection loads what was missed.
    if (chat.wsConnection === connection) await chat.recoverState();
  } catch (error) {
    // The client keeps trying, and loads what was missed when it succeeds.
    if (chat.wsConnection === connection) logger('error', 'Could not reopen the chat', { error });
  }
}

/** Keeps no connection in the background, because the service sends pushes only to users without one. */
function followDevice(chat: StreamChat) {
  AppState.addEventListener('change', state => {
    if (state === 'background') void (current?.isConnected ? closeConnection(chat) : disconnect());
  });
  // On phones the client isn't told that the network is back, and would notice only after half a minute.
  onRetrySignal(() => void reopen(chat));
}

function createClient() {
  const chat = new StreamChat(STREAM.API_KEY ?? '', {
    timeout: CHAT_TIMEOUT_MS,
    warmUp: true,
    // After a reconnect, each part of the app loads what it has missed. The client itself would load 30 channels
    // at once. If that failed, it would neither try again nor send its event.
    recoverStateOnReconnect: false,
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
    waiting.forEach(callback => callback());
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
