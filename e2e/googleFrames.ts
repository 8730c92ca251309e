import type { Page } from 'playwright-core';

type Handler = (data: unknown) => unknown;
type Callback = (answers: unknown[]) => void;
interface Message {
  kind: 'call' | 'answer';
  id: number;
  name: string;
  data: unknown;
}

/** Runs in the app's page and in the frame of the accounts service, and carries messages between the two. */
function connectFrames() {
  const handlers = new Map<string, Handler>();
  const callbacks = new Map<number, Callback>();
  let early: MessageEvent<Message>[] = [];

  const receive = (event: MessageEvent<Message>) => {
    const { kind, id, name, data } = event.data;
    if (kind === 'answer') {
      try {
        callbacks.get(id)?.([data]);
      } catch {
        // The accounts library throws here even if all is well.
      }
    }
    if (kind !== 'call') return;
    const handler = handlers.get(name);
    if (!handler) return void early.push(event);
    const answer: Message = { kind: 'answer', id, name, data: handler(data) };
    event.source?.postMessage(answer, { targetOrigin: '*' });
  };
  addEventListener('message', receive);

  const connect = (other: Window) => ({
    register(name: string, handler: Handler) {
      handlers.set(name, handler);
      const waiting = early;
      early = [];
      waiting.forEach(receive);
    },
    send(name: string, data: unknown, callback: Callback) {
      const id = callbacks.size;
      callbacks.set(id, callback);
      other.postMessage({ kind: 'call', id, name, data }, '*');
    },
    restyle: async () => undefined,
    ping: async () => undefined,
  });

  type Frame = ReturnType<typeof connect>;
  const context = {
    getParentIframe: () => connect(parent),
    open: ({ url }: { url: string }, begin: (frame: Frame) => unknown) =>
      new Promise(resolve => {
        const frame = document.createElement('iframe');
        frame.onload = () => resolve(begin(connect(frame.contentWindow!)));
        frame.src = url;
        document.body.append(frame);
      }),
  };
  const gapi = {
    load: (_: string, { callback }: { callback: () => void }) => callback(),
    iframes: { getContext: () => context },
  };
  const page = Object.assign(globalThis, { gapi }) as unknown as Record<string, () => void>;
  const { src } = document.currentScript as HTMLScriptElement;
  page[new URL(src).searchParams.get('onload') ?? 'gapi_onload']?.();
}

/** Replaces Google's script, which the accounts library loads from the internet to talk to its pop-up. */
export const replaceGoogleScript = (page: Page) =>
  page
    .context()
    .route('https://apis.google.com/**', route =>
      route.fulfill({ contentType: 'text/javascript', body: `(${connectFrames})()` }),
    );
