import type { StreamChat } from 'stream-chat';

import { ChatApi } from '@/core/api';
import { logError } from '@/core/logging';
import { sleep } from '@/lib/utils';

import { waitToRetry } from './waitToRetry';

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
  for (let tries = 1; !signal.aborted; tries += 1) {
    try {
      // The type wants a token always; without one the attempt fails, as it should.
      await client.connectUser({ id: userId, name }, chatTokenProvider as () => Promise<string>);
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
