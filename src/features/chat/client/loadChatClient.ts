import { loadInTurn } from '@/core/lazyParts';
import { logError } from '@/core/logging';
import { beforeSignOut } from '@/features/accounts/session';
import { runLater, sleep } from '@/lib/utils';

type ChatClientModule = typeof import('./chatClient');

const RETRY_MS = 2000;

let loading: Promise<ChatClientModule> | undefined;

async function load(): Promise<ChatClientModule> {
  try {
    return await loadInTurn(() => import('./chatClient'));
  } catch (error) {
    // In a browser the code comes over the network, so loading can fail.
    logError(error, 'Could not load the chat');
    await sleep(RETRY_MS);
    return load();
  }
}

/** The chat's code is large, so the first screen comes before it. */
export const loadChatClient = () =>
  (loading ??= new Promise<void>(resolve => void runLater(resolve)).then(load));

/** Closes the chat connection before the sign-out, while the user's token is still valid. */
export const registerChat = () => beforeSignOut(async () => (await loading)?.logoutChatUser());
