import { act, renderHook, waitFor } from '@testing-library/react-native';

import { useItem } from '@/content/copies';
import { ConversationsApi } from '@/core/api';
import { aQuestion } from '@tests/builders/conversations';
import { AlertingProviders } from '@tests/DataProviders';

import { useFollowConversations } from './useFollowConversations';

const mockListeners: Record<string, (event: object) => void> = {};
jest.mock('@/features/chat', () => ({
  useChatClient: () => ({ chatClient: undefined }),
  useChatEventListener: ([type]: string[], listener: (event: object) => void) => {
    mockListeners[type!] = listener;
  },
}));
jest.mock('@/core/logging');

test('messages that were read in a question’s chat no longer count as new on its card', async () => {
  const question = aQuestion({ unreadCount: 2 });
  jest.spyOn(ConversationsApi, 'question').mockResolvedValue({ data: question });
  const { result } = renderHook(
    () => {
      useFollowConversations();
      return useItem('question', question.id).item?.unreadCount;
    },
    { wrapper: AlertingProviders },
  );
  await waitFor(() => expect(result.current).toBe(2));

  const read = (conversationId: string) =>
    act(async () =>
      mockListeners['notification.mark_read']?.({
        channel: { conversationId, clientConversationType: 'question' },
      }),
    );
  await read('another');
  expect(result.current).toBe(2);
  await read(question.id);
  expect(result.current).toBe(0);
});
