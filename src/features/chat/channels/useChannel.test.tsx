import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';

import { changeProfile, DataProviders } from '@tests/DataProviders';
import { reportNetwork } from '@tests/network';

import { useChannel } from './useChannel';

jest.mock('@/core/logging');

const mockClient = { queryChannels: jest.fn() };
jest.mock('../client/ChatClientProvider', () => ({
  useChatClient: () => ({ chatClient: mockClient, isConnected: true }),
  useOnChatReconnect: () => undefined,
}));

test('retries when the network is back if a channel couldn’t be loaded', async () => {
  jest.useFakeTimers();
  changeProfile({ userId: 'ann', partnerUserId: 'ben', pairingCompleted: true });
  reportNetwork(false);
  mockClient.queryChannels.mockRejectedValue(new Error('Network Error'));
  const { result } = renderHook(() => useChannel('a', 'test'), { wrapper: DataProviders });
  await act(() => jest.advanceTimersByTimeAsync(63_000));
  expect(result.current.error).toBeTruthy();
  const asked = mockClient.queryChannels.mock.calls.length;
  act(() => reportNetwork(true));
  expect(mockClient.queryChannels).toHaveBeenCalledTimes(asked + 1);
  jest.useRealTimers();
});

test('loads the channel again for partners who have parted and come back', async () => {
  const aChannel = () => {
    const channel = {
      disconnected: false,
      state: { messages: [] },
      on: () => ({ unsubscribe: () => undefined }),
      watch: async () => ({ messages: [] }),
      countUnread: () => 0,
      getClient: () => {
        if (channel.disconnected) throw new Error('The channel is disconnected');
        return { on: channel.on };
      },
    };
    return channel;
  };
  const [first, second] = [aChannel(), aChannel()];
  mockClient.queryChannels.mockResolvedValueOnce([first]).mockResolvedValueOnce([second]);
  changeProfile({ userId: 'ann', partnerUserId: 'ben', pairingCompleted: true });
  const useChat = () => {
    const { channel } = useChannel('b', 'test');
    // The partner may leave between the render and its effects.
    useLayoutEffect(() => {
      if (channel) first.disconnected = true;
    }, [channel]);
    return channel;
  };
  const { result } = renderHook(useChat, { wrapper: DataProviders });
  await waitFor(() => expect(first.disconnected).toBe(true));
  changeProfile({ pairingCompleted: false });
  changeProfile({ pairingCompleted: true });
  await waitFor(() => expect(result.current).toBe(second));
});
