import { act, renderHook, waitFor } from '@testing-library/react-native';

import { ConversationsApi } from '@/core/api';
import { useApi, useCacheClear } from '@/core/cache';
import type { ApiResult } from '@/core/requests';
import { TodayItemType, type QuestionRecord, type TodayItem } from '@contract/content';
import { moveTo } from '@tests/appState';
import { aQuestion } from '@tests/builders/conversations';
import { AlertingProviders } from '@tests/DataProviders';

import { cacheKeys } from './items';
import { useChangeItem, type ChangeResult } from './useChangeItem';
import { useItem } from './useItem';

jest.mock('@/core/logging');

let ids = 0;

/** Shows a question that is cached alone and in the Today feed. The test decides when its requests are answered. */
async function shown() {
  ids += 1;
  const question = aQuestion({ id: `q${ids}`, bookmarked: false });
  const feed: TodayItem[] = [{ type: TodayItemType.Question, item: question }];
  const fetchQuestion = jest
    .spyOn(ConversationsApi, 'question')
    .mockImplementation(async () => ({ data: question }));
  const { result } = renderHook(
    () => ({
      today: useApi(cacheKeys.today, async () => feed).data,
      own: useItem('question', question.id),
      change: useChangeItem(),
      clear: useCacheClear(),
    }),
    { wrapper: AlertingProviders },
  );
  await waitFor(() => expect(result.current.own.isValidating).toBe(false));

  const requests: ((reply: ApiResult) => void)[] = [];
  const send = () => new Promise<ApiResult>(resolve => requests.push(resolve));
  const press = (values: Partial<QuestionRecord>) => {
    let done: Promise<ChangeResult> | undefined;
    act(() => {
      done = result.current.change('question', question.id, { to: () => values, send });
    });
    return done;
  };
  const marks = () => [
    result.current.own.item?.bookmarked,
    (result.current.today?.[0]?.item as QuestionRecord | undefined)?.bookmarked,
  ];
  return { question, fetchQuestion, result, requests, press, marks };
}

const refused = { error: 'refused', notFound: false, status: 400 };

test('shows a change in all copies at once, and reverts it in all of them if it is refused', async () => {
  const { requests, press, marks } = await shown();
  let done = press({ bookmarked: true });
  await act(async () => undefined);
  expect(marks()).toEqual([true, true]);
  await act(async () => requests[0]?.(refused));
  expect(await done).toMatchObject({ success: false, error: 'refused' });
  expect(marks()).toEqual([false, false]);

  done = press({ bookmarked: true });
  await act(async () => undefined);
  await act(async () => requests[1]?.({ data: {} }));
  expect(await done).toMatchObject({ success: true });
  expect(marks()).toEqual([true, true]);
});

test('sends only the last of several quick changes, and restores the former value if it is refused', async () => {
  const { requests, press, marks } = await shown();
  const presses = [true, false, true].map(bookmarked => press({ bookmarked }));
  await act(async () => undefined);
  expect(requests).toHaveLength(1);
  expect(marks()).toEqual([true, true]);
  await act(async () => requests[0]?.(refused));
  expect(marks()).toEqual([false, false]);
  expect((await Promise.all(presses)).map(done => done?.success)).toEqual([false, false, false]);
});

test('reverting a refused change doesn’t affect the changes after it', async () => {
  const { requests, press, marks, result } = await shown();
  void press({ bookmarked: true });
  await act(async () => undefined);
  void press({ bookmarked: false });
  void press({ hasUserAnswer: true });
  await act(async () => requests[0]?.(refused));
  expect(marks()).toEqual([false, false]);
  expect(result.current.own.item?.hasUserAnswer).toBe(true);
  await act(async () => requests.at(-1)?.({ data: {} }));
  expect(marks()).toEqual([false, false]);
});

test('reverts a refused change to an earlier one that was accepted in the meantime', async () => {
  const { requests, press, marks } = await shown();
  const first = press({ bookmarked: true });
  await act(async () => undefined);
  const second = press({ bookmarked: false });
  await act(async () => requests[0]?.({ data: {} }));
  expect(marks()).toEqual([false, false]);
  await act(async () => requests[1]?.(refused));
  expect(marks()).toEqual([true, true]);
  expect(await first).toMatchObject({ success: true });
  expect(await second).toMatchObject({ success: false, isReverted: true });
});

test('after a sign-out, pending changes are neither sent nor shown', async () => {
  const { requests, press, marks, result } = await shown();
  void press({ bookmarked: true });
  await act(async () => undefined);
  void press({ bookmarked: true });
  await act(async () => result.current.clear({ revalidate: true }));
  expect(marks()).toEqual([false, false]);
  await act(async () => requests[0]?.({ data: {} }));
  expect(marks()).toEqual([false, false]);
  expect(requests).toHaveLength(1);
});

test('refetches a reply that was requested before the service had the change', async () => {
  const { question, fetchQuestion, result, requests, press } = await shown();
  let arrive: (() => void) | undefined;
  fetchQuestion.mockImplementationOnce(
    () => new Promise(resolve => (arrive = () => resolve({ data: question }))),
  );
  act(() => void result.current.own.refresh());
  void press({ bookmarked: true });
  await act(async () => undefined);
  fetchQuestion.mockResolvedValue({ data: { ...question, bookmarked: true, hint: 'new' } });
  await act(async () => requests[0]?.({ data: {} }));
  await act(async () => arrive?.());
  expect(result.current.own.item).toMatchObject({ bookmarked: true, hint: 'new' });
});

test('refetches the item after a lost reply, and shows the service’s value if the next change is refused', async () => {
  const { question, fetchQuestion, requests, press, marks } = await shown();
  void press({ bookmarked: true });
  await act(async () => undefined);
  void press({ bookmarked: false });
  fetchQuestion.mockResolvedValue({ data: { ...question, bookmarked: true } });
  await act(async () => requests[0]?.({ error: 'Network Error', notFound: false }));
  expect(marks()[0]).toBe(false);
  await act(async () => requests[1]?.(refused));
  expect(marks()[0]).toBe(true);
});

test('refetches the item when the user returns to the app', async () => {
  const { fetchQuestion } = await shown();
  const calls = fetchQuestion.mock.calls.length;
  moveTo('background', 'active');
  await act(async () => undefined);
  expect(fetchQuestion).toHaveBeenCalledTimes(calls + 1);
});

test('returns a cached copy of an item at once, and keeps it if the request fails', async () => {
  const question = aQuestion({ id: 'copied' });
  jest.spyOn(ConversationsApi, 'question').mockResolvedValue({ ...refused, status: 500 });
  const { result, rerender } = renderHook(
    ({ isOpen }: { isOpen: boolean }) => {
      useApi(cacheKeys.today, async () => [{ type: TodayItemType.Question, item: question }]);
      return useItem('question', isOpen ? question.id : 'other');
    },
    { wrapper: AlertingProviders, initialProps: { isOpen: false } },
  );
  await waitFor(() => expect(result.current.error).toMatchObject({ status: 500, notFound: false }));
  rerender({ isOpen: true });
  expect(result.current.item?.id).toBe(question.id);
  await waitFor(() => expect(result.current.error).toBeDefined());
  expect(result.current.item?.id).toBe(question.id);
});
