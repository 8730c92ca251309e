import type { Accounts } from '../accounts/accountsClient';
import type { ChatRequest, ChatClient } from '../chatClient';
import { Refusal } from '../http/checks';
import type { Store } from '../storage/openStore';

/** A queued request to another service. */
export type QueuedRequest = { chat: ChatRequest } | { removeAccount: string };

/**
 * Queues a request to another service. It is stored together with the change that needs it, so that
 * neither can exist without the other. It is sent before the caller gets the answer or, when the other
 * service is down, as soon as that is back.
 */
export function queueRequest(
  { queuedRequests }: { queuedRequests: Record<string, QueuedRequest> },
  request: QueuedRequest,
) {
  const last = Object.keys(queuedRequests).at(-1) ?? 0;
  queuedRequests[Number(last) + 1] = request;
}

const RETRY_MS = 2_000;

interface Others {
  accounts: Accounts;
  chat: ChatClient | undefined;
}

async function send(request: QueuedRequest, { accounts, chat }: Others) {
  if ('chat' in request) await chat?.send(request.chat);
  else await accounts.remove(request.removeAccount);
}

/** Sends the queued requests one by one, in their order. */
export function requestQueue(
  { state, change }: Store<{ queuedRequests: Record<string, QueuedRequest> }>,
  others: Others,
) {
  let running: Promise<void> | undefined;
  let retry: NodeJS.Timeout | undefined;
  const next = () => Object.keys(state.queuedRequests)[0];

  async function sendInOrder() {
    for (let id = next(); id && !retry; id = next()) {
      try {
        await send(state.queuedRequests[id]!, others);
      } catch (failure) {
        const isFinal = failure instanceof Refusal && failure.status < 500;
        console.warn(
          `A queued request ${isFinal ? 'was refused' : 'has to wait'}: ${String(failure)}`,
        );
        if (!isFinal) {
          retry = setTimeout(() => {
            retry = undefined;
            void sendAll();
          }, RETRY_MS).unref();
          return;
        }
      }
      change(() => delete state.queuedRequests[id]);
    }
  }

  /** Ends when the queue is empty, or when another service doesn't answer. */
  async function sendAll() {
    while (next() && !retry) {
      running ??= sendInOrder().finally(() => (running = undefined));
      await running;
    }
  }

  return { sendAll, stop: () => clearTimeout(retry) };
}
