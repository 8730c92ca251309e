import { loadAtOnce, loadInTurn } from '@/core/lazyParts';
import { logError } from '@/core/logging';
import { beforeSignOut } from '@/features/accounts/session';
import { runLater, sleep } from '@/lib/utils';

import { untilDelivered } from '../outbox/deliver';

type ChatClientModule = typeof import('./chatClient');

const RETRY_MS = 2000;

let loading: Promise<ChatClientModule> | undefined;

async function load(request: typeof loadInTurn): Promise<ChatClientModule> {
  try {
    return await request(() => import('./chatClient'));
  } catch (error) {
    // In a browser the code comes over the network, so loading can fail.
    logError(error, 'Could not load the chat');
    await sleep(RETRY_MS);
    return load(request);
  }
}

let onNeeded: () => void;
const isNeeded = new Promise<void>(resolve => (onNeeded = resolve));

/** Screens that show a chat call this, as the client would otherwise come after much that nobody waits for. */
export const hurryChatClient = () => onNeeded();

/** The chat's code is large, so the first screen comes before it. */
export const loadChatClient = () =>
  (loading ??= Promise.race([
    new Promise<void>(resolve => void runLater(resolve)).then(() => load(loadInTurn)),
    isNeeded.then(() => load(loadAtOnce)),
  ]));

/** Before the sign-out, while the user's token is still valid: sends the last messages, and closes the connection. */
export function registerChat() {
  beforeSignOut(untilDelivered);
  beforeSignOut(async () => (await loading)?.logoutChatUser());
}
