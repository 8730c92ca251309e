import type { Accounts } from '../accounts/accountsClient';
import type { ChatErrand, ChatClient } from '../chatClient';
import { Refusal } from '../http/checks';
import type { Store } from '../storage/openStore';

/** A request to another service that a change here requires. */
export type Errand = { chat: ChatErrand } | { removeAccount: string };

/**
 * Stored with the change that orders it, so that neither is ever there without the other. It is done
 * before the caller gets the answer; when the other service is down, as soon as it is back.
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

/** Runs the errands one by one, in their order. */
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

  /** Ends when nothing is left to do, or when another service doesn't answer. */
  async function run() {
    while (next() && !retry) {
      running ??= runAll().finally(() => (running = undefined));
      await running;
    }
  }

  return { run, stop: () => clearTimeout(retry) };
}
