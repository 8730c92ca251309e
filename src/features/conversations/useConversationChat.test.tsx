import { renderHook, waitFor } from '@testing-library/react-native';

import { ChatApi } from '@/core/api';
import { aQuiz } from '@tests/builders/conversations';
import { changeProfile, DataProviders } from '@tests/DataProviders';

import { useConversationChat } from './useConversationChat';

jest.mock('@/features/chat', () => ({
  usePauseChatInAppNotifications: () => undefined,
  useChannel: () => ({}),
}));

test('a page requests its chat when it is first visible, and keeps it when it is hidden', async () => {
  changeProfile({ userId: 'ann', partnerUserId: 'ben', pairingCompleted: true });
  const ask = jest
    .spyOn(ChatApi, 'getChannelId')
    .mockResolvedValue({ data: { channelId: 'chat' } } as never);
  const item = aQuiz({ userHappiness: 1, partnerHappiness: 1 });
  const { result, rerender } = renderHook(
    (isVisible: boolean) => useConversationChat(item, 'quiz', isVisible),
    { wrapper: DataProviders, initialProps: false },
  );
  expect(ask).not.toHaveBeenCalled();
  rerender(true);
  await waitFor(() => expect(result.current.channelId).toBe('chat'));
  rerender(false);
  expect(result.current.channelId).toBe('chat');
});
