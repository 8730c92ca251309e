import type { StreamChat } from 'stream-chat';

import { logError } from '@/core/logging';

import { nextChance } from './chances';
import { chatTokenProvider } from './chatTokenProvider';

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
