import type { Accounts } from '../accounts/accountsClient';
import type { ChatErrand, ChatClient } from '../chatClient';
import { Refusal } from '../http/checks';
import type { Store } from '../storage/openStore';

/** A queued request to another service. */
export type Errand = { chat: ChatErrand } | { removeAccount: string };

/**
 * Queues a request to another service. It is stored together with the change that needs it, so that
 * neither can exist without the other. It is sent before the caller gets the answer or, when the other
 * service is down, as soon as that is back.
 */
export function orderErrand({ errands }: { errands: Record<string, Errand> }, errand: Errand) {
  const last = Object.keys(errands).at(-1) ?? 0;
  errands[Number(last) + 1] = errand;
}

const RETRY_MS = 2_000;

interface Others {
  accounts: Accounts;
  chat: ChatClient | undefined;
}

async function send(errand: Errand, { accounts, chat }: Others) {
  if ('chat' in errand) await chat?.send(errand.chat);
  else await accounts.remove(errand.removeAccount);
}

/** Sends the queued requests one by one, in their order. */
export function errandRunner(
  { state, change }: Store<{ errands: Record<string, Errand> }>,
  others: Others,
) {
  let running: Promise<void> | undefined;
  let retry: NodeJS.Timeout | undefined;
  const next = () => Object.keys(state.errands)[0];

  async function runAll() {
    for (let id = next(); id && !retry; id = next()) {
      try {
        await send(state.errands[id]!, others);
      } catch (failure) {
        const isFinal = failure instanceof Refusal && failure.status < 500;
        console.warn(`An errand ${isFinal ? 'was refused' : 'has to wait'}: ${String(failure)}`);
        if (!isFinal) {
          retry = setTimeout(() => {
            retry = undefined;
            void run();
          }, RETRY_MS).unref();
          return;
        }
      }
      change(() => delete state.errands[id]);
    }
  }

  /** Ends when the queue is empty, or when another service doesn't answer. */
  async function run() {
    while (next() && !retry) {
      running ??= runAll().finally(() => (running = undefined));
      await running;
    }
  }

  return { run, stop: () => clearTimeout(retry) };
}
