import { act, renderHook, waitFor } from '@testing-library/react-native';

import { changeProfile, DataProviders } from '@tests/DataProviders';

import { useChannelRows } from './useChannelRows';

/** The chat service's channels, the latest first. */
const mockChannels: { id: string; data: object; state: object; countUnread: () => number }[] = [];
let mockReconnect: () => void;
let mockIsConnected = true;
const mockClient = {
  queryChannels: async (
    { cid }: { cid?: { $in: string[] } },
    _: object,
    { limit = 0, offset = 0 },
  ) =>
    mockChannels
      .filter(({ id }) => !cid || cid.$in.includes(`messaging:${id}`))
      .slice(offset, offset + limit),
};
jest.mock('@/features/chat', () => ({
  CHAT_LIST_KEY: 'chat_list',
  isCounted: () => true,
  useChatClient: () => ({ chatClient: mockClient, isConnected: mockIsConnected }),
  useChatEventListener: () => undefined,
  useOnChatReconnect: (callback: () => void) => {
    mockReconnect = callback;
  },
}));

const open = (count: number) => {
  for (let left = count; left > 0; left -= 1) {
    const id = `${mockChannels.length}`;
    mockChannels.unshift({
      id,
      data: { conversationId: id, clientConversationType: 'question' },
      state: { messages: [], last_message_at: new Date(2027, 0, 1, 0, mockChannels.length) },
      countUnread: () => 0,
    });
  }
};

test('lists all conversations, however many are known and new', async () => {
  changeProfile({ userId: 'ann', partnerUserId: 'ben', pairingCompleted: true });
  const show = () => renderHook(useChannelRows, { wrapper: DataProviders });
  open(60);
  const first = show();
  const ids = () => first.result.current.rows?.map(({ channelId }) => Number(channelId));
  await waitFor(() => expect(ids()).toHaveLength(10));
  await act(first.result.current.onEndReached);
  expect(ids()).toHaveLength(20);

  open(15);
  act(() => mockReconnect());
  await waitFor(() => expect(ids()).toHaveLength(35));
  expect(ids()).toEqual(Array.from({ length: 35 }, (_, index) => 74 - index));

  // The next start loads only the first page again, but the list already has more.
  first.unmount();
  const { result } = show();
  await act(result.current.onEndReached);
  expect(result.current.rows).toHaveLength(40);
});

test('loads a missing page as soon as the connection is back', async () => {
  changeProfile({ userId: 'ann', partnerUserId: 'eve', pairingCompleted: true });
  open(30);
  const { result } = renderHook(useChannelRows, { wrapper: DataProviders });
  await waitFor(() => expect(result.current.rows).toHaveLength(10));
  jest.spyOn(mockClient, 'queryChannels').mockRejectedValueOnce(new Error('offline'));
  await act(result.current.onEndReached);
  expect(result.current.rows).toHaveLength(10);
  act(() => mockReconnect());
  await waitFor(() => expect(result.current.rows).toHaveLength(20));
});

test('loads more for a user who got to the end of the known rows before the first connection', async () => {
  mockIsConnected = false;
  const { result, rerender } = renderHook(useChannelRows, { wrapper: DataProviders });
  expect(result.current.rows).toHaveLength(20);
  await act(result.current.onEndReached);
  mockIsConnected = true;
  rerender({});
  await waitFor(() => expect(result.current.rows).toHaveLength(30));
});

test('asks again for a page that the chat service doesn’t send', async () => {
  jest.useFakeTimers();
  const { result } = renderHook(useChannelRows, { wrapper: DataProviders });
  await act(() => jest.advanceTimersByTimeAsync(0));
  const query = jest.spyOn(mockClient, 'queryChannels');
  query.mockRejectedValueOnce(new Error('busy')).mockRejectedValueOnce(new Error('busy'));
  await act(result.current.onEndReached);
  expect(result.current.isLoadingPage).toBe(true);
  for (let tries = 0; tries < 2; tries += 1) await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(result.current.isLoadingPage).toBe(false);
  expect(result.current.rows).toHaveLength(40);
  jest.useRealTimers();
});

test('asks again if the first page fails for a user who is at the end of the known rows', async () => {
  jest.useFakeTimers();
  jest.spyOn(mockClient, 'queryChannels').mockRejectedValueOnce(new Error('busy'));
  const { result } = renderHook(useChannelRows, { wrapper: DataProviders });
  const known = result.current.rows!.length;
  await act(result.current.onEndReached);
  expect(result.current.error).toBeDefined();
  open(1);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(result.current.error).toBeUndefined();
  expect(result.current.rows!.length).toBeGreaterThan(known);
  jest.useRealTimers();
});

test('a chat far down the list isn’t marked as unread once it was read on another device', async () => {
  changeProfile({ userId: 'ann', partnerUserId: 'kim', pairingCompleted: true });
  const { result } = renderHook(useChannelRows, { wrapper: DataProviders });
  await waitFor(() => expect(result.current.rows).toHaveLength(10));
  const unread = jest.spyOn(mockChannels[15]!, 'countUnread').mockReturnValue(2);
  await act(result.current.onEndReached);
  expect(result.current.rows![15]!.unreadCount).toBe(2);
  unread.mockReturnValue(0);
  act(() => mockReconnect());
  await waitFor(() => expect(result.current.rows![15]!.unreadCount).toBe(0));
});
