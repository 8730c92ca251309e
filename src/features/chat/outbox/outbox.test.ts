import type { StreamChat } from 'stream-chat';

import { removeItem, ItemKeys } from '@/core/settings';
import { storedTexts } from '@tests/device';
import { reportNetwork } from '@tests/network';

import { deliverMessages, untilDelivered } from './deliver';
import { outbox, type UnsentPhoto } from './outbox';

jest.mock('@/core/logging', () => ({
  ...jest.requireActual('@/core/logging'),
  logError: jest.fn(),
}));

const refusal = (status: number, message = 'refused') =>
  Object.assign(new Error(message), { status });

/** With this failure the service stores the message, but its reply is lost. */
const lostReply = new Error('Network Error');

/** A chat service that stores each message once and fails on request. */
function chatService() {
  const ids = new Set<string>();
  const sent: string[] = [];
  const failures: Error[] = [];
  const changes: string[] = [];
  const sendMessage = async ({ id, text }: { id: string; text: string }) => {
    const failure = failures.shift();
    if (failure && failure !== lostReply) throw failure;
    if (ids.has(id)) throw refusal(400, 'it already exists');
    if (/^\/|blocked/.test(text)) return { message: { type: 'error' } };
    ids.add(id);
    sent.push(text);
    if (failure) throw failure;
    return { message: {} };
  };
  const client = {
    wsConnection: { isHealthy: true },
    channel: () => ({
      sendMessage,
      /** Every upload stands still. */
      sendImage: (...inputs: unknown[]) => {
        const { signal } = inputs[4] as { signal: AbortSignal };
        return new Promise((_, reject) => signal.addEventListener('abort', reject));
      },
      getClient: () => client,
    }),
    deleteMessage: async (id: string) => {
      if (!ids.has(id)) throw refusal(404);
      changes.push(`delete ${id}`);
    },
    partialUpdateMessage: async (id: string, { set }: { set: { text: string } }) =>
      void changes.push(`${id} says ${set.text}`),
  };
  return { client: client as unknown as StreamChat, sent, failures, changes };
}

/** Tells this tab that another one has written the store. */
let mockOnOtherTab: (key: string) => void;
jest.mock('@/services/storage/otherTabs', () => ({
  onOtherTabsChange: (_: string, listener: typeof mockOnOtherTab) => {
    mockOnOtherTab = listener;
    return () => undefined;
  },
}));

const write = (text: string, coupleId = 'us', photos?: UnsentPhoto[]) =>
  outbox.add({
    id: text,
    channelId: 'twncht',
    coupleId,
    userId: 'ann',
    text,
    photos,
    writtenAt: 0,
  });

let stop: () => void;
const start = () => {
  const service = chatService();
  stop = deliverMessages(service.client, 'us');
  return service;
};
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  jest.useFakeTimers();
  removeItem(ItemKeys.unsentMessages);
  reportNetwork(true);
});
afterEach(() => {
  stop();
  jest.useRealTimers();
});

test('sends messages in their order, and deletes them after a while', async () => {
  write('one');
  write('for somebody else', 'others');
  const { sent } = start();
  write('two');
  await pass(0);
  write('three');
  await pass(0);
  expect(sent).toEqual(['one', 'two', 'three']);
  await pass(5000);
  expect(outbox.read().map(({ text }) => text)).toEqual(['for somebody else']);
  outbox.keepOnly('us');
  expect(outbox.read()).toEqual([]);
});

test('sends messages as soon as there is a network', async () => {
  reportNetwork(false);
  const { sent } = start();
  write('one');
  write('two');
  await pass(120_000);
  outbox.delete('one');
  expect(sent).toEqual([]);
  reportNetwork(true);
  await pass(0);
  expect(sent).toEqual(['two']);
});

test('the sign-out waits until messages are sent, unless there is no network', async () => {
  const { sent, failures } = start();
  failures.push(refusal(503));
  write('one');
  const sentAtSignOut = untilDelivered().then(() => [...sent]);
  await pass(10_000);
  expect(await sentAtSignOut).toEqual(['one']);
  reportNetwork(false);
  write('two');
  await untilDelivered();
});

test.each([
  ['a lost reply', [lostReply]],
  ['a moment of trouble', [refusal(503)]],
  ['too many requests', Array.from({ length: 4 }, () => refusal(429))],
])('after %s, retries and sends the message only once', async (_, failures) => {
  const service = start();
  service.failures.push(...failures);
  write('one');
  await pass(60_000);
  expect(service.sent).toEqual(['one']);
  expect(outbox.read()).toEqual([]);
});

test.each([
  ['refuses it', [refusal(403)]],
  ['stays in trouble', [refusal(500), refusal(500), refusal(500)]],
])('marks a message as failed if the service %s, and sends the others', async (_, failures) => {
  const service = start();
  service.failures.push(...failures);
  write('one');
  write('two');
  await pass(15_000);
  expect(service.sent).toEqual(['two']);
  expect(outbox.find('one')).toMatchObject({ hasFailed: true });

  outbox.change('one', { hasFailed: false });
  await pass(0);
  expect(service.sent).toEqual(['two', 'one']);
});

test('sends a text that begins like a command as a message', async () => {
  const { sent } = start();
  write('/hug');
  await pass(0);
  expect(sent).toEqual([expect.stringMatching(/^.\/hug$/)]);
});

test('marks a message as failed if the service blocks its words', async () => {
  const { sent } = start();
  write('blocked');
  await pass(10_000);
  expect(sent).toEqual([]);
  expect(outbox.find('blocked')).toMatchObject({ hasFailed: true });
});

test('marks a message as failed if the upload of its photo stalls, and sends the others', async () => {
  const { sent } = start();
  write('one', 'us', [{ uri: 'file:///gone.jpg', width: 1, height: 1 }]);
  write('two');
  await pass(100_000);
  expect(sent).toEqual(['two']);
  expect(outbox.find('one')).toMatchObject({ hasFailed: true });
});

test('sends messages from other tabs, and keeps those that another tab has sent', async () => {
  const { sent, failures, changes } = start();
  const others = ['here', 'there'].map(id => ({
    id,
    text: id,
    coupleId: 'us',
    channelId: 'twncht',
  }));
  const storeElsewhere = (messages: object[]) => {
    storedTexts('twained-settings-storage').set('unsent_chat_messages', JSON.stringify(messages));
    mockOnOtherTab('unsent_chat_messages');
  };
  storeElsewhere(others.slice(0, 1));
  await pass(0);
  expect(sent).toEqual(['here']);

  failures.push(lostReply);
  storeElsewhere(others.slice(1));
  await pass(0);
  storeElsewhere([]);
  await pass(10_000);
  expect([sent, changes]).toEqual([['here', 'there'], []]);
});

test.each([
  ['on its way', undefined, false],
  ['after its reply was lost', lostReply, false],
  ['after the app has stopped in between', lostReply, true],
])(
  'a message that is changed or deleted %s is also changed at the service',
  async (_, failure, hasStopped) => {
    const { changes, failures, client } = start();
    const changeWhileSending = async (text: string, change: () => void) => {
      if (failure) failures.push(failure);
      write(text);
      if (failure) await pass(0);
      if (hasStopped) stop();
      change();
      if (hasStopped) stop = deliverMessages(client, 'us');
      await pass(10_000);
    };
    await changeWhileSending('one', () => outbox.edit('one', 'won'));
    await changeWhileSending('two', () => outbox.delete('two'));
    expect(changes).toEqual(['one says won', 'delete two']);
    expect(outbox.read()).toEqual([]);
  },
);
