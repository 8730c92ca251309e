import { logError } from '@/core/logging';
import { beforeSignOut } from '@/features/accounts/session';
import { runLater, sleep } from '@/lib/utils';

type ChatClientModule = typeof import('./chatClient');

const RETRY_MS = 2000;

let loading: Promise<ChatClientModule> | undefined;

async function load(): Promise<ChatClientModule> {
  try {
    return await import('./chatClient');
  } catch (error) {
    // In a browser the code comes over the network.
    logError(error, 'Could not load the chat');
    await sleep(RETRY_MS);
    return load();
  }
}

/** The chat's code is large, so the first screen comes before it. */
export const loadChatClient = () =>
  (loading ??= new Promise<void>(resolve => void runLater(resolve)).then(load));

/** The connection ends while its user may still speak for themselves. */
export const registerChat = () => beforeSignOut(async () => (await loading)?.logoutChatUser());
