import type { ChatClient } from './chatClient';
import { Refusal } from './http/Refusal';
import type { Accounts } from './identity/accounts';
import type { Errand } from './state/errands';
import type { ServiceState } from './state/ServiceState';
import type { Store } from './storage/openStore';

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
export function errandRunner({ state, change }: Store<ServiceState>, others: Others) {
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
