import { renderHook } from '@testing-library/react-native';
import type { Channel } from 'stream-chat';

import { reportNetwork } from '@tests/network';

import { fillGaps, loadOlder } from './loadChannel';
import { useLoadOlder } from './useLoadOlder';

/** A channel whose service fails this many times and then has one more page. */
function aChannel(failures: number) {
  const asked: string[] = [];
  const state = { messages: [{ id: 'c' }], messagePagination: { hasPrev: true } };
  const query = async ({ messages }: { messages: { id_lt: string } }) => {
    asked.push(messages.id_lt);
    if (asked.length <= failures) throw new Error('down');
    state.messages.unshift({ id: 'b' });
  };
  return { channel: { state, query } as unknown as Channel, state, asked };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('retries until older messages are loaded, and at once when the network is back', async () => {
  const { channel, state, asked } = aChannel(9);
  const loading = loadOlder(channel, new AbortController().signal);
  await jest.advanceTimersByTimeAsync(180_000);
  expect(asked).toHaveLength(9);
  // In the meantime older messages have been loaded.
  state.messages.unshift({ id: 'a' });
  reportNetwork(false);
  reportNetwork(true);
  await loading;
  expect(asked.at(-1)).toBe('a');
});

test('doesn’t retry after the chat was closed, and loads nothing before its first message', async () => {
  const { channel, state, asked } = aChannel(1);
  const closed = new AbortController();
  const loading = loadOlder(channel, closed.signal);
  await jest.advanceTimersByTimeAsync(0);
  closed.abort();
  await expect(loading).rejects.toThrow('down');
  state.messagePagination.hasPrev = false;
  await loadOlder(channel, new AbortController().signal);
  expect(asked).toEqual(['c']);
});

test('loads older messages after the channel, if they were requested before', () => {
  const { channel, asked } = aChannel(0);
  const { result, rerender } = renderHook<() => void, Channel | undefined>(useLoadOlder, {
    initialProps: undefined,
  });
  result.current();
  rerender(channel);
  expect(asked).toEqual(['c']);
});

test('watches an open channel again after each reconnect', async () => {
  const events = new Map<string, () => void>();
  const client = {
    on(type: string, listener: () => void) {
      events.set(type, listener);
      return { unsubscribe: () => events.delete(type) };
    },
  };
  const watch = jest.fn().mockResolvedValue({ messages: [] });
  const stop = fillGaps({ getClient: () => client, watch } as unknown as Channel);
  events.get('connection.recovered')?.();
  await jest.advanceTimersByTimeAsync(0);
  expect(watch).toHaveBeenCalledTimes(1);
  stop();
  expect(events.size).toBe(0);
});
