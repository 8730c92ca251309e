import { act, renderHook, waitFor } from '@testing-library/react-native';

import { TodayApi } from '@/core/api';
import { clearRequestCache } from '@/core/cache';
import { initI18n } from '@/core/texts';
import { TodayItemType, type TodayItem } from '@contract/content';
import { aChallenge, aQuestion } from '@tests/builders/conversations';
import { aFailure } from '@tests/builders/failures';
import { DataProviders } from '@tests/DataProviders';

import { useGetToday, useRemoveTodayChallenge, useTodayTab } from './index';

const { Question, DailyTip, Challenge } = TodayItemType;
const question = aQuestion();
const feed = [
  { type: DailyTip, item: null },
  { type: 11, item: {} },
  { type: Question, item: question },
  { type: Challenge, item: aChallenge() },
] as unknown as TodayItem[];

const today = jest.spyOn(TodayApi, 'today');
const show = () =>
  renderHook(
    () => ({
      tab: useTodayTab(),
      getToday: useGetToday(),
      removeChallenge: useRemoveTodayChallenge(),
    }),
    { wrapper: DataProviders },
  ).result;

beforeAll(() => initI18n());
beforeEach(() => clearRequestCache());

test('leaves out unknown kinds of entries, and keeps the feed if a request fails', async () => {
  today.mockResolvedValue({ data: { today: feed } });
  const view = show();
  expect(view.current.getToday()).toBeNull();
  const shown = () => view.current.tab.today?.map(({ type, first }) => [type, first]);
  const expected = [
    [DailyTip, true],
    [Question, false],
    [Challenge, false],
  ];
  await waitFor(() => expect(shown()).toEqual(expected));
  expect(view.current.getToday()).toEqual({ dailyQuestion: question });

  today.mockResolvedValue(aFailure());
  await act(() => view.current.tab.refresh().catch(() => undefined));
  expect(view.current.tab.error).toBeTruthy();
  expect(shown()).toEqual(expected);

  await act(() => view.current.removeChallenge({ refresh: false }));
  expect(shown()).toEqual(expected.slice(0, 2));
});

test('a reply without a list counts as loading, and edits have no effect then', async () => {
  today.mockResolvedValue({ data: {} as never });
  const view = show();
  await waitFor(() => expect(view.current.tab.isValidating).toBe(false));
  await act(() => view.current.removeChallenge({ refresh: false }));
  expect(view.current.tab).toMatchObject({ today: undefined, loading: true });
});
