import { act, renderHook } from '@testing-library/react-native';

import { ConversationsApi } from '@/core/api';
import { clearRequestCache } from '@/core/cache';
import type { ConversationEntry } from '@contract/content';
import { aQuestion } from '@tests/builders/conversations';
import { aFailure } from '@tests/builders/failures';
import { changeProfile, DataProviders } from '@tests/DataProviders';

import { useConversation } from './useConversation';

jest.mock('@/core/logging');

const fetchConversations = jest.spyOn(ConversationsApi, 'fetchConversations');
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const asked = () =>
  fetchConversations.mock.calls.map(([identities]) => identities.map(({ id }) => id));
const entry = (id: string, changes = {}): ConversationEntry => ({
  identity: { id, type: 'question' },
  item: aQuestion({ id, ...changes }),
});
const answer = (...conversations: ConversationEntry[]) =>
  fetchConversations.mockResolvedValue({ data: { conversations } });

const show = (id: string, messageCount = 0) =>
  renderHook((count: number) => useConversation({ id, type: 'question', messageCount: count }), {
    wrapper: DataProviders,
    initialProps: messageCount,
  });

beforeEach(async () => {
  await clearRequestCache();
  jest.useFakeTimers();
  fetchConversations.mockReset();
});
afterEach(() => jest.useRealTimers());

test('conversations that are requested within a moment share one request', async () => {
  answer(entry('a'), entry('b'));
  const [a] = [show('a'), show('a')];
  await pass(500);
  const b = show('b');
  await pass(700);
  expect(asked()).toEqual([]);
  await pass(100);
  expect(asked()).toEqual([['a', 'b']]);
  expect([a.result.current?.id, b.result.current?.id]).toEqual(['a', 'b']);
});

test('refetches a conversation with each new message until both partners have answered', async () => {
  answer(entry('a', { hasPartnerAnswer: true }));
  const { result, rerender } = show('a', 1);
  await pass(800);
  const messages = [true, false].map(fromUser => ({ fromUser, text: 'Yes', date: '' }));
  answer(entry('a', { hasPartnerAnswer: true, hasUserAnswer: true, messages }));
  rerender(2);
  await pass(800);
  expect(result.current).toMatchObject({ hasUserAnswer: true });
  rerender(3);
  await pass(10_000);
  expect(asked()).toHaveLength(2);
});

test('refetches a conversation that was cached before the user changed the language', async () => {
  const both = { hasUserAnswer: true, hasPartnerAnswer: true };
  answer(entry('a', { ...both, question: 'Where to?' }));
  const { unmount } = show('a');
  await pass(800);
  unmount();

  changeProfile({ locale: { languageISO: 'fr', languageTag: 'fr-FR' } });
  answer(entry('a', { ...both, question: 'Où ça ?' }));
  const { result } = show('a');
  expect(result.current).toMatchObject({ question: 'Where to?' });
  await pass(800);
  expect(result.current).toMatchObject({ question: 'Où ça ?' });
  await pass(10_000);
  expect(asked()).toHaveLength(2);
  changeProfile({ locale: undefined });
});

test('retries every few seconds while the service fails or doesn’t know the conversation', async () => {
  answer();
  const { result } = show('gone');
  await pass(5_000);
  expect(asked()).toHaveLength(1);
  fetchConversations.mockResolvedValue(aFailure());
  await pass(1_500);
  answer(entry('gone'));
  await pass(12_000);
  expect(result.current?.id).toBe('gone');
  expect(asked().length).toBeLessThan(6);
});
