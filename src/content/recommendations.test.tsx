import { act, renderHook } from '@testing-library/react-native';

import { ConversationsApi, TodayApi } from '@/core/api';
import { clearRequestCache } from '@/core/cache';
import { RealtimeNotificationsStreamProvider } from '@/core/realtime';
import { TodayItemType, type ConversationRecommendation, type TodayItem } from '@contract/content';
import { aQuestion } from '@tests/builders/conversations';
import { aFailure } from '@tests/builders/failures';
import { chatConnection } from '@tests/chatConnection';
import { DataProviders } from '@tests/DataProviders';

import { useSubscribeToRecommendationChanged } from './recommendations';
import { useGetCachedTodayRecommendation, useTodayTab } from './today';

jest.mock('@/core/logging');

const recommend = (id: string): ConversationRecommendation => ({
  userId: 'ann',
  state: 'Valid',
  conversation: { identity: { id, type: 'question' }, item: aQuestion({ id }) },
});
const feed: TodayItem[] = [{ type: TodayItemType.RecommendedForYou, item: recommend('old') }];
const fetched = jest.spyOn(ConversationsApi, 'getRecommendation');

test.each([
  ['Invalid', 'old', { ...recommend('old'), state: 'Invalid' }],
  ['Invalid', 'another', recommend('old')],
  ['Drained', 'old', { userId: 'ann', state: 'Drained' }],
  ['Valid', 'new', recommend('new')],
  ['Valid', 'unreachable', { userId: 'ann', state: 'Error' }],
])('the state %s for the conversation "%s"', async (state, conversationId, expected) => {
  await clearRequestCache();
  jest.spyOn(TodayApi, 'today').mockResolvedValue({ data: { today: feed } });
  fetched.mockResolvedValue(conversationId === 'new' ? { data: recommend('new') } : aFailure());
  const connection = chatConnection();
  const { result } = renderHook(
    () => {
      useTodayTab();
      useSubscribeToRecommendationChanged();
      return useGetCachedTodayRecommendation();
    },
    {
      wrapper: ({ children }) => (
        <RealtimeNotificationsStreamProvider connection={connection}>
          <DataProviders>{children}</DataProviders>
        </RealtimeNotificationsStreamProvider>
      ),
    },
  );
  await act(async () => undefined);
  await act(async () =>
    connection.emit({
      type: 'twained_conversationRecommendationChanged',
      payload: { state, conversationId },
    }),
  );
  expect(result.current()).toEqual(expected);
});
