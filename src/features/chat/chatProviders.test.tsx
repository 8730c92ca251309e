import { act, render } from '@testing-library/react-native';

import { ProfileApi } from '@/core/api';
import { changeProfile, DataProviders } from '@tests/DataProviders';

import { ChatProviders } from './ChatProviders';

jest.mock('@/core/logging');

const mockListeners = new Map<string, (event: { online: boolean }) => void>();
jest.mock('./client/ChatClientProvider', () => ({
  ChatClientProvider: ({ children }: { children: unknown }) => children,
  useChatClient: () => ({ isConnected: false }),
  useChatEventListener: (types: string[], listener: () => void) =>
    types.forEach(type => mockListeners.set(type, listener)),
  useOnChatReconnect: () => undefined,
}));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('refetches the profile after events that may concern the pairing', async () => {
  const get = jest.spyOn(ProfileApi, 'get').mockResolvedValue({ error: 'down' } as never);
  const countRequestsAfter = async (...types: string[]) => {
    get.mockClear();
    await act(async () => {
      types.forEach(type => mockListeners.get(type)?.({ online: true }));
      await jest.advanceTimersByTimeAsync(100);
    });
    return get.mock.calls.length;
  };
  changeProfile({ userId: 'ann', pairingCompleted: false });
  render(<ChatProviders>{null}</ChatProviders>, { wrapper: DataProviders });
  expect(await countRequestsAfter('notification.added_to_channel')).toBe(1);

  changeProfile({ partnerUserId: 'ben', pairingCompleted: true });
  // Each new conversation has a channel too.
  expect(await countRequestsAfter('notification.added_to_channel')).toBe(0);
  const removed = 'notification.removed_from_channel';
  expect(await countRequestsAfter(removed, removed, removed)).toBe(1);
  // Events from before the connection are lost.
  expect(await countRequestsAfter('connection.changed')).toBe(1);
});
