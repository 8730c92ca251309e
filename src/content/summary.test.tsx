import { act, renderHook, waitFor } from '@testing-library/react-native';

import { SummaryApi } from '@/core/api';
import { DataProviders } from '@tests/DataProviders';

import { useConversationCount, useIncrementSummary, useSummary } from './summary';

test('counts an accepted answer at once, but nothing while the counts aren’t known', async () => {
  const get = jest
    .spyOn(SummaryApi, 'get')
    .mockResolvedValue({ error: 'offline', notFound: false });
  const { result } = renderHook(
    () => ({ read: useSummary(), total: useConversationCount(), count: useIncrementSummary() }),
    { wrapper: DataProviders },
  );
  await waitFor(() => expect(result.current.read.error).toBeDefined());
  await act(async () => result.current.count('userQuizCount'));
  expect(result.current.total).toBe(-1);

  const counts = { userQuestionCount: 2, userQuizCount: 0, userGameCount: 0 };
  get.mockResolvedValue({ data: { summary: counts } });
  await act(async () => result.current.count('userQuizCount'));
  await waitFor(() => expect(result.current.total).toBe(2));
  get.mockReturnValue(new Promise(() => undefined));
  await act(async () => result.current.count('userTipsCompletedCount'));
  expect(result.current.total).toBe(3);
});
