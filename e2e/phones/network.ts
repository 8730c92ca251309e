import WebSocket from 'ws';

/** A phone, as native modules need it. */
export interface Device {
  platform: 'android' | 'ios';
  /** The texts that the app has stored, by store and key. */
  stored: Map<string, Map<string, string>>;
  /** Reports an event to the app. */
  emit: (event: string, detail?: unknown) => void;
  /** Reports a failure, which ends the test. */
  fail: (failure: unknown) => void;
  /** The addresses of requests without an answer. */
  waiting: Set<string>;
  /** Ends with the app. */
  signal: AbortSignal;
}

interface Query {
  method: string;
  url: string;
  headers: Record<string, string>;
  data: { string?: string };
  responseType: string;
}

type AndroidQuery = [string, string, number, [string, string][], Query['data'], string];

/** What the native modules for requests and sockets do, over real connections. */
export function network({ platform, emit, fail, waiting, signal }: Device) {
  async function send(...[method, url, id, headers, data, responseType]: AndroidQuery) {
    waiting.add(url);
    try {
      const answer = await fetch(url, { method, headers, body: data.string, signal });
      const text = await answer.text();
      // With HEAD the app asks whether something exists.
      if (!answer.ok && method !== 'HEAD') fail(`${method} ${url}: ${answer.status} ${text}`);
      emit('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers)]);
      // The id of a blob is its text here.
      const blob = { blobId: text, offset: 0, size: text.length };
      emit('didReceiveNetworkData', [id, responseType === 'blob' ? blob : text]);
      emit('didCompleteNetworkResponse', [id]);
    } catch (error) {
      emit('didCompleteNetworkResponse', [id, String(error)]);
    }
    waiting.delete(url);
  }

  function sendOnIos(query: Query, onStart: (id: number) => void) {
    const { method, url, headers, data, responseType } = query;
    const id = Math.random();
    onStart(id);
    void send(method, url, id, Object.entries(headers), data, responseType);
  }

  const sockets = new Map<number, WebSocket>();
  function connect(url: string, _protocols: unknown, _options: unknown, id: number) {
    const socket = new WebSocket(url);
    sockets.set(id, socket);
    signal.addEventListener('abort', () => socket.terminate());
    socket.on('open', () => emit('websocketOpen', { id }));
    socket.on('message', data => emit('websocketMessage', { id, type: 'text', data: `${data}` }));
    socket.on('close', code => emit('websocketClosed', { id, code }));
    socket.on('error', ({ message }) => emit('websocketFailed', { id, message }));
  }

  return {
    'Networking.sendRequest': platform === 'ios' ? sendOnIos : send,
    'FileReaderModule.readAsText': async ({ blobId }: { blobId: string }) => blobId,
    'WebSocketModule.connect': connect,
    'WebSocketModule.send': (text: string, id: number) => sockets.get(id)?.send(text),
  };
}
