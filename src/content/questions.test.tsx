import { act, renderHook, waitFor } from '@testing-library/react-native';

import { ConversationsApi, QuestionsApi } from '@/core/api';
import type { ApiResult } from '@/core/requests';
import { aQuestion } from '@tests/builders/conversations';
import { AlertingProviders } from '@tests/DataProviders';

import { useDailyQuestion } from './questions';

jest.mock('@/core/logging');
jest.mock('@/navigation/postActivity', () => ({
  useModalManagerTriggers: () => ({ questionCompleted: () => undefined }),
}));

/** Opens a question that both partners have answered. The test decides when its requests are answered. */
async function open(id: string) {
  const date = '2026-05-01T08:00:00.000Z';
  const messages = [
    { text: 'Tea', fromUser: true, date },
    { text: 'Cocoa', fromUser: false, date, reaction: '👍' },
  ];
  const question = aQuestion({ id, hasUserAnswer: true, hasPartnerAnswer: true, messages });
  jest.spyOn(ConversationsApi, 'question').mockResolvedValue({ data: question });
  const sent: { what: unknown; reply: (result: ApiResult) => void }[] = [];
  const send = (_id: string, what: string) =>
    new Promise<ApiResult<never>>(resolve => sent.push({ what, reply: resolve as never }));
  jest.spyOn(QuestionsApi, 'react').mockImplementation(send);
  jest.spyOn(QuestionsApi, 'edit').mockImplementation(send);

  const { result } = renderHook(() => useDailyQuestion(id), { wrapper: AlertingProviders });
  await waitFor(() => expect(result.current.question).toBeDefined());
  const shown = () =>
    result.current.question?.messages.map(({ text, edited, reaction }) => [text, edited, reaction]);
  return { hook: result, sent, shown };
}
const refused = { error: 'refused', notFound: false };

test('sends an edit and a reaction in parallel, and reverts only the refused one', async () => {
  const { hook, sent, shown } = await open('both');
  await act(async () => {
    void hook.current.addReaction('❤️');
    void hook.current.editQuestionAnswer('Green tea');
    void hook.current.addReaction('🔥');
  });
  expect(sent.map(({ what }) => what).sort()).toEqual(['Green tea', '🔥']);
  expect(shown()).toEqual([
    ['Green tea', true, undefined],
    ['Cocoa', undefined, '🔥'],
  ]);

  await act(async () => sent.find(({ what }) => what === '🔥')?.reply(refused));
  expect(shown()).toEqual([
    ['Green tea', true, undefined],
    ['Cocoa', undefined, '👍'],
  ]);
  await act(async () => sent.find(({ what }) => what === 'Green tea')?.reply(refused));
  expect(shown()?.[0]).toEqual(['Tea', undefined, undefined]);
});

test('stores the last of three quick edits, and reports none of them as failed', async () => {
  const { hook, sent, shown } = await open('edits');
  const edits: Promise<boolean>[] = [];
  await act(async () => void edits.push(hook.current.editQuestionAnswer('One')));
  await act(async () => void edits.push(hook.current.editQuestionAnswer('Two')));
  await act(async () => void edits.push(hook.current.editQuestionAnswer('Three')));
  await act(async () => sent[0]?.reply({ data: {} }));
  await act(async () => sent[1]?.reply({ data: {} }));
  expect(sent.map(({ what }) => what)).toEqual(['One', 'Three']);
  expect(await Promise.all(edits)).toEqual([true, true, true]);
  expect(shown()?.[0]?.[0]).toBe('Three');
});

test('a question that was fetched before an answer doesn’t overwrite the answer', async () => {
  const question = aQuestion({ id: 'unanswered' });
  const read = jest.spyOn(ConversationsApi, 'question').mockResolvedValue({ data: question });
  let take: (reply: ApiResult<never>) => void = () => undefined;
  jest.spyOn(QuestionsApi, 'reply').mockReturnValue(new Promise(resolve => (take = resolve)));
  const { result } = renderHook(() => useDailyQuestion(question.id), {
    wrapper: AlertingProviders,
  });
  await waitFor(() => expect(result.current.question).toBeDefined());
  const answers = () => result.current.question?.messages.map(({ text }) => text);

  await act(async () => void result.current.addAnswer('Tea'));
  await act(async () => void result.current.refresh());
  expect(answers()).toEqual(['Tea']);

  let arrive = () => {};
  read.mockReturnValueOnce(new Promise(resolve => (arrive = () => resolve({ data: question }))));
  act(() => void result.current.refresh());
  read.mockReturnValue(new Promise(() => undefined));
  await act(async () => take({ data: {} as never }));
  await act(async () => arrive());
  expect(answers()).toEqual(['Tea']);
});

test('returns the new question of the day although yesterday’s is cached', async () => {
  jest.useFakeTimers();
  const today = jest.spyOn(ConversationsApi, 'today');
  const openToday = async (id: string) => {
    today.mockResolvedValue({ data: { question: aQuestion({ id }) } as never });
    const { result, unmount } = renderHook(() => useDailyQuestion(), {
      wrapper: AlertingProviders,
    });
    await waitFor(() => expect(result.current.question?.id).toBe(id));
    unmount();
    await act(() => jest.advanceTimersByTimeAsync(60_000));
  };
  await openToday('monday');
  await openToday('tuesday');
  jest.useRealTimers();
});
