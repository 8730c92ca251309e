import { act, render } from '@testing-library/react-native';

import { ProfileApi } from '@/core/api';
import { changeProfile, DataProviders } from '@tests/DataProviders';

import { ChatProviders } from './ChatProviders';

jest.mock('@/core/logging');

const mockListeners = new Map<string, () => void>();
jest.mock('./client/ChatClientProvider', () => ({
  ChatClientProvider: ({ children }: { children: unknown }) => children,
  useChatClient: () => ({ isConnected: false }),
  useChatEventListener: (types: string[], listener: () => void) =>
    types.forEach(type => mockListeners.set(type, listener)),
}));

test('the chat tells when the partner begins or ends the pairing', async () => {
  const read = jest.spyOn(ProfileApi, 'get').mockResolvedValue({ error: 'down' } as never);
  const tell = (type: string) => act(async () => mockListeners.get(`notification.${type}`)?.());
  changeProfile({ userId: 'ann', pairingCompleted: false });
  render(<ChatProviders>{null}</ChatProviders>, { wrapper: DataProviders });
  await tell('added_to_channel');
  expect(read).toHaveBeenCalledTimes(1);

  changeProfile({ partnerUserId: 'ben', pairingCompleted: true });
  // Each new conversation has a channel too.
  await tell('added_to_channel');
  expect(read).toHaveBeenCalledTimes(1);
  await tell('removed_from_channel');
  expect(read).toHaveBeenCalledTimes(2);
});
