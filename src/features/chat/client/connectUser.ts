import type { StreamChat } from 'stream-chat';

import { ChatApi } from '@/core/api';
import { logError } from '@/core/logging';
import { sleep } from '@/lib/utils';

import { nextChance } from './chances';

const TRIES = 10;
const FIRST_WAIT_MS = 250;
const LONGEST_WAIT_MS = 10_000;

const waitAfter = (tries: number) => {
  if (tries >= TRIES) return undefined;
  return tries === 1 ? FIRST_WAIT_MS : LONGEST_WAIT_MS;
};

interface Connecting {
  userId: string;
  name: string;
  onSuccess: () => void;
  disconnect: () => Promise<unknown>;
  /** Aborted when another user signs in, or nobody is signed in any more. */
  signal: AbortSignal;
}

/**
 * Tries until the user is connected: some times in a row, then at each new chance. Once it has succeeded, the
 * client itself keeps the connection.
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
      await Promise.all([disconnect(), nextChance(signal, waitAfter(tries))]);
    }
  }
}

const TOKEN_TRIES = 3;
const TOKEN_PAUSE_MS = 250;

/** Asks our own service who the user is in the chat; nothing when it doesn't say. */
export async function chatTokenProvider(): Promise<string | undefined> {
  for (let tried = 0; tried < TOKEN_TRIES; tried += 1) {
    const { data } = await ChatApi.token();
    if (tried) await sleep(tried * TOKEN_PAUSE_MS);
    if (data?.userToken) return data.userToken;
  }
  return undefined;
}
