import type { StreamChat } from 'stream-chat';

import { ChatApi } from '@/core/api';
import { logError } from '@/core/logging';
import { sleep } from '@/lib/utils';

import { isInBackground, waitToRetry } from './waitToRetry';

const TRIES = 10;
const FIRST_WAIT_MS = 250;
const MAX_WAIT_MS = 10_000;

const waitAfter = (tries: number) => {
  if (tries >= TRIES) return undefined;
  return tries === 1 ? FIRST_WAIT_MS : MAX_WAIT_MS;
};

interface Connecting {
  userId: string;
  name: string;
  onSuccess: () => void;
  disconnect: () => Promise<unknown>;
  /** Aborted when the user signs out or another one signs in. */
  signal: AbortSignal;
}

/**
 * Retries until the user is connected: first several times in a row, then whenever a retry is worthwhile.
 * After that, the client itself maintains the connection.
 */
export async function connectUser(
  client: StreamChat,
  { userId, name, onSuccess, disconnect, signal }: Connecting,
) {
  let isConnected = false;
  const getToken = async () => {
    let token = await chatTokenProvider();
    // When a token has expired, the client asks only once for the next one. All its requests wait for it.
    while (!token && isConnected && !signal.aborted) {
      await waitToRetry(signal, MAX_WAIT_MS);
      token = await chatTokenProvider();
    }
    // The type wants a token always; without one the first connection fails, as it should.
    return token as string;
  };

  for (let tries = 1; !signal.aborted; tries += 1) {
    while (isInBackground() && !signal.aborted) await waitToRetry(signal);
    try {
      await client.connectUser({ id: userId, name }, getToken);
      isConnected = true;
      if (!signal.aborted) onSuccess();
      return;
    } catch (error) {
      if (signal.aborted) return;
      if (tries === TRIES) logError(error, '[chat client]');
      await Promise.all([disconnect(), waitToRetry(signal, waitAfter(tries))]);
    }
  }
}

const TOKEN_TRIES = 3;
const TOKEN_PAUSE_MS = 250;

/** Gets the user's chat token from our own service; undefined if that fails. */
export async function chatTokenProvider(): Promise<string | undefined> {
  for (let tried = 0; tried < TOKEN_TRIES; tried += 1) {
    const { data } = await ChatApi.token();
    if (tried) await sleep(tried * TOKEN_PAUSE_MS);
    if (data?.userToken) return data.userToken;
  }
  return undefined;
}
