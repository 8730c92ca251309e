import type { LastMessage } from './channelRow';
import { subtitleOf, turnStatus } from './turnStatus';

const both = { completedByUser: true, completedByPartner: true };
const neither = { completedByUser: false, completedByPartner: false };
const onlyUser = { ...both, completedByPartner: false };
const onlyPartner = { ...both, completedByUser: false };

test.each([
  [onlyPartner, { messageCount: 3, unreadCount: 3 }, { tr: 'discuss.your_turn', count: 3 }],
  [onlyPartner, {}, { tr: 'discuss.your_turn', count: undefined }],
  [both, { messageCount: 0, unreadCount: 0 }, { tr: 'discuss.start_chat' }],
  [both, { messageCount: 4, unreadCount: 1 }, { tr: 'discuss.new_message', count: 1 }],
  [both, { messageCount: 200, unreadCount: 150 }, { tr: 'discuss.new_messages', count: 150 }],
  [both, { messageCount: 4, unreadCount: 0 }, undefined],
  [both, {}, undefined],
  [onlyUser, { messageCount: 0 }, undefined],
  [neither, { messageCount: 1, unreadCount: 1 }, undefined],
])('%j with the chat %j has the status %j', (completed, chat, expected) => {
  expect(turnStatus(completed, chat)).toEqual(expected);
});

const message: LastMessage = { fromUser: true, kind: 'text', text: 'Hi' };

test.each([
  [onlyPartner, message, 'discuss.partner_answered_exercise'],
  [onlyUser, message, 'discuss.you_answered_exercise'],
  [both, message, 'discuss.last_message_preview_user'],
  [both, undefined, 'discuss.both_answered_exercise'],
  [neither, undefined, undefined],
])(
  'the subtitle for an exercise answered by %j, with the last message %j, is %s',
  (completed, last, expected) => {
    expect(subtitleOf('tip', completed, last)?.tr).toBe(expected);
  },
);
