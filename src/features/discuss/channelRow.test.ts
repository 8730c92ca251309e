import type { Channel } from 'stream-chat';

import type { ChatMessageRecord } from '@/features/chat';

import { mayMissNews, mergeRows, toChannelRow, toLastMessage, type ChannelRow } from './channelRow';

jest.mock('@/core/logging');

const message = (fields: object) => ({ type: 'regular', user: { id: 'ann' }, ...fields }) as ChatMessageRecord; // prettier-ignore
const answered = {
  title: 'Ann answered',
  user: { title: 'You answered' },
  partner: { title: 'Ann has news' },
};

test.each([
  ['ann', { text: 'Hi' }, { fromUser: true, kind: 'text', text: 'Hi' }],
  ['ben', { text: '', attachments: [{}] }, { fromUser: false, kind: 'photo', text: '' }],
  ['ben', { text: 'Secret', type: 'deleted' }, { fromUser: false, kind: 'deleted', text: '' }],
  ['ann', { related_notification: answered }, { fromUser: true, text: 'You answered' }],
  ['ben', { related_notification: answered }, { fromUser: false, text: 'Ann has news' }],
  ['ben', { related_notification: { title: 'Ann answered' } }, { text: 'Ann answered' }],
])('for %s, the last message of %j has the right text', (reader, fields, expected) => {
  expect(toLastMessage(message(fields), reader)).toMatchObject(expected);
});

test('a conversation of an unknown kind has no row', () => {
  const data = { conversationId: 'poem', clientConversationType: 'poem' };
  expect(toChannelRow({ id: 'a', data } as unknown as Channel, 'ann')).toBeUndefined();
});

test('new rows replace known ones with the same id, the latest first', () => {
  const row = (channelId: string, updatedAt: string) => ({ channelId, updatedAt }) as ChannelRow;
  const known = [row('a', '2027-01-03'), row('b', '2027-01-02'), row('c', '2027-01-01')];
  const merged = mergeRows(known, [row('c', '2027-01-04'), row('d', '2026-12-31')]);
  expect(merged.map(({ channelId }) => channelId)).toEqual(['c', 'a', 'b', 'd']);
});

test('a row without messages is no news after it was stored on the device', () => {
  const row = toChannelRow(
    {
      id: 'a',
      data: { conversationId: 'b', clientConversationType: 'question' },
      state: { messages: [], last_message_at: '2027-01-02' },
      countUnread: () => 0,
    } as unknown as Channel,
    'ann',
  )!;
  const known = [row, { ...row, channelId: 'older', updatedAt: '2027-01-01' }];
  expect(mayMissNews(JSON.parse(JSON.stringify(known)) as ChannelRow[], [row])).toBe(false);
});
