import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { ConversationsApi } from '@/core/api';
import { RealtimeNotificationsStreamProvider } from '@/core/realtime';
import type { ApiResult } from '@/core/requests';
import type { ConversationRecommendation } from '@contract/content';
import { aQuestion } from '@tests/builders/conversations';
import { aFailure } from '@tests/builders/failures';
import { chatConnection } from '@tests/chatConnection';
import { DataProviders } from '@tests/DataProviders';

import { useShuffle } from './useShuffle';

const recommend = (id: string, state: ConversationRecommendation['state'] = 'Valid') => ({
  userId: 'ann',
  state,
  conversation: { identity: { id, type: 'question' as const }, item: aQuestion({ id }) },
});
const fetched = jest
  .spyOn(ConversationsApi, 'getRecommendation')
  .mockResolvedValue({ data: recommend('new') });
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  fetched.mockClear();
});
afterEach(() => jest.useRealTimers());

function shuffling(first = recommend('old')) {
  let reply: (result: ApiResult) => void = () => undefined;
  const asked = jest
    .spyOn(ConversationsApi, 'shuffleRecommendation')
    .mockImplementation(() => new Promise<ApiResult>(resolve => (reply = resolve)));
  asked.mockClear();
  const connection = chatConnection();
  const { result, rerender } = renderHook(useShuffle, {
    initialProps: first as ConversationRecommendation,
    wrapper: ({ children }: PropsWithChildren) => (
      <RealtimeNotificationsStreamProvider connection={connection}>
        <DataProviders>{children}</DataProviders>
      </RealtimeNotificationsStreamProvider>
    ),
  });
  return {
    asked,
    isShuffling: () => result.current.isShuffling,
    shuffle: () => act(() => result.current.shuffle()),
    answer: (answer: ApiResult = { data: {} }) => act(async () => reply(answer)),
    show: (recommendation: ConversationRecommendation) => act(() => rerender(recommendation)),
    emit: (conversationId: string) =>
      act(() =>
        connection.emit({
          type: 'twained_conversationRecommendationChanged',
          payload: { state: 'Valid', conversationId },
        }),
      ),
  };
}

test('stops shuffling when the new conversation arrives, before or after the reply', async () => {
  for (const isEarly of [false, true]) {
    const app = shuffling();
    app.shuffle();
    app.shuffle();
    expect(app.asked).toHaveBeenCalledTimes(1);
    if (!isEarly) await app.answer();
    expect(app.isShuffling()).toBe(true);
    app.show(recommend('new'));
    expect(app.isShuffling()).toBe(false);
    if (isEarly) await app.answer();
    await pass(20_000);
    expect(app.isShuffling()).toBe(false);
    expect(fetched).not.toHaveBeenCalled();
  }
});

test('stops shuffling if the event is lost, if no other conversation is left, and after a failure', async () => {
  const app = shuffling();
  app.shuffle();
  await app.answer();
  await pass(9_000);
  expect(app.isShuffling()).toBe(true);
  await pass(1_000);
  expect(fetched).toHaveBeenCalledTimes(1);
  expect(app.isShuffling()).toBe(false);

  app.shuffle();
  await app.answer();
  app.emit('old');
  await pass(1_500);
  expect(app.isShuffling()).toBe(false);

  app.shuffle();
  await app.answer();
  app.emit('new');
  await pass(5_000);
  expect(app.isShuffling()).toBe(true);
  app.show(recommend('new'));
  expect(app.isShuffling()).toBe(false);

  app.shuffle();
  await app.answer(aFailure());
  expect(app.isShuffling()).toBe(false);
});

test('replaces an invalid recommendation automatically', () => {
  const app = shuffling(recommend('old', 'Invalid'));
  expect(app.asked).toHaveBeenCalledTimes(1);
  expect(app.isShuffling()).toBe(true);
});
