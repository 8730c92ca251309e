import { act, renderHook, waitFor } from '@testing-library/react-native';

import { useItem } from '@/content/items';
import { ConversationsApi } from '@/core/api';
import { aQuestion } from '@tests/builders/conversations';
import { AlertingProviders, changeProfile } from '@tests/DataProviders';

import { useFollowConversations } from './useFollowConversations';

const mockListeners: Record<string, (event: object) => void> = {};
jest.mock('@/features/chat', () => ({
  useChatClient: () => ({ chatClient: undefined }),
  useChatEventListener: ([type]: string[], listener: (event: object) => void) => {
    mockListeners[type!] = listener;
  },
}));
jest.mock('@/core/logging');

test('refetches a conversation that the user has answered on another device, but not one answered here', async () => {
  changeProfile({ userId: 'ann' });
  const question = aQuestion({ id: 'elsewhere' });
  const fetchQuestion = jest.spyOn(ConversationsApi, 'question');
  fetchQuestion.mockResolvedValue({ data: question });
  const { result } = renderHook(
    () => {
      useFollowConversations();
      return useItem('question', question.id).item?.hasUserAnswer;
    },
    { wrapper: AlertingProviders },
  );
  await waitFor(() => expect(result.current).toBe(false));

  jest.useFakeTimers();
  const hear = () =>
    act(async () => {
      mockListeners['message.new']?.({
        message: { silent: true, user: { id: 'ann' } },
        channel: { conversationId: question.id, clientConversationType: 'question' },
      });
      await jest.advanceTimersByTimeAsync(3000);
    });
  fetchQuestion.mockResolvedValue({ data: { ...question, hasUserAnswer: true } });
  await hear();
  expect(result.current).toBe(true);
  fetchQuestion.mockClear();
  await hear();
  expect(fetchQuestion).not.toHaveBeenCalled();
  jest.useRealTimers();
});

test('resets the number of unread messages on a question’s card after they were read', async () => {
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
