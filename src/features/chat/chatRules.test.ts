import type { RelatedNotification } from '@contract/chat';
import { ConversationType, NotificationType } from '@contract/content';
import { setTimeZone } from '@tests/locale';

import { isCounted, isTwainedSystemMessage } from './channels/hiddenMessages';
import type { ChatMessageRecord } from './channels/hiddenMessages';
import { actionsOf, placeLifted } from './lifted/liftedRules';
import { isImage, toUri } from './messages/images';
import { toRows } from './messages/messageRows';
import { toSpokenText, viewOf } from './messages/messageTexts';
import { addressesIn, toTextParts } from './messages/toTextParts';
import { isAnnounced, mapChatEventData } from './useChatInAppNotifications';

const aMessage = (fields: Partial<ChatMessageRecord> = {}) =>
  ({
    id: 'm',
    type: 'regular',
    text: 'Hello',
    user: { id: 'ann' },
    created_at: new Date('2026-12-17T12:00Z'),
    ...fields,
  }) as ChatMessageRecord;

test.each<[string, Partial<ChatMessageRecord>, boolean]>([
  ['what people write', {}, false],
  ['what is only for the app', { silent: true, text: 'system_silent_message' }, true],
  ['those words, written by somebody', { text: 'system_silent_message' }, false],
  ['what the service hides', { data: { avoidRendering: true } }, true],
  ['the greeting of a new couple', { silent: true, text: 'Welcome! \u2764\uFE0F' }, true],
  ['a silent heart without the space', { silent: true, text: 'Hi!\u2764\uFE0F' }, false],
  ['a silent heart of another kind', { silent: true, text: 'Hi! \u2764' }, false],
])('hides %s %j: %s', (_, fields, isHidden) => {
  expect(isTwainedSystemMessage(aMessage(fields))).toBe(isHidden);
  expect(isCounted(aMessage(fields))).toBe(!isHidden);
});

test('counts deleted messages, but no replies in threads and no system messages', () => {
  const types = ['regular', 'deleted', 'reply', 'system', 'ephemeral'] as const;
  expect(types.filter(type => isCounted(aMessage({ type })))).toEqual(['regular', 'deleted']);
});

describe('the rows of a chat', () => {
  const at = (time: string, user: string, fields: Partial<ChatMessageRecord> = {}) =>
    aMessage({ id: time, user: { id: user }, created_at: new Date(time), ...fields });
  const draw = (messages: ChatMessageRecord[]) =>
    toRows(messages)
      .reverse()
      .map(({ message, startsDay, isFirst, isLast }) =>
        [message.id.slice(11, 16), startsDay && 'day', isFirst && 'first', isLast && 'last']
          .filter(Boolean)
          .join(' '),
      );

  test('are grouped by author and by day, in the reader’s time zone', () => {
    setTimeZone('America/New_York');
    // Midnight in the time zone of this test.
    expect(
      draw([
        at('2026-12-17T23:00Z', 'ann'),
        at('2026-12-18T04:59Z', 'ann'),
        at('2026-12-18T05:00Z', 'ann'),
        at('2026-12-18T05:01Z', 'ben'),
      ]),
    ).toEqual(['23:00 day first', '04:59 last', '05:00 day first last', '05:01 first last']);
  });

  test('leave out hidden messages, and separate the notification of a new photo', () => {
    const aboutEvent = (type: RelatedNotification['type']) => ({ related_notification: { type } });
    expect(
      draw([
        at('2026-12-17T12:00Z', 'ann', aboutEvent(NotificationType.Twained)),
        at('2026-12-17T12:01Z', 'ann', { type: 'system' }),
        at('2026-12-17T12:02Z', 'ann'),
        at('2026-12-17T12:03Z', 'ann', aboutEvent(NotificationType.CoupleImageUpdated)),
        at('2026-12-17T12:04Z', 'ann', aboutEvent(NotificationType.QuizAnswered)),
      ]),
    ).toEqual(['12:02 day first last', '12:03 first last', '12:04 first last']);
  });
});

test.each<[string, boolean, Partial<ChatMessageRecord>, string[]]>([
  ['the partner’s words', false, {}, ['reply']],
  ['a card of the partner', false, { related_notification: {} }, ['reply']],
  ['one’s own words', true, {}, ['delete', 'edit']],
  ['a card of one’s own', true, { related_notification: {} }, []],
  ['what one deleted', true, { type: 'deleted' }, []],
])('the menu of %s (own: %s)', (_, isMine, fields, actions) => {
  expect(actionsOf(aMessage(fields), isMine)).toEqual(actions);
});

test.each([
  ['in its place', { y: 300, height: 40 }, { top: 300, height: 40 }],
  ['below the reactions', { y: 20, height: 40 }, { top: 100, height: 40 }],
  ['above the actions', { y: 700, height: 40 }, { top: 610, height: 40 }],
  ['cut off when it is too long', { y: -500, height: 2000 }, { top: 100, height: 550 }],
])('places a lifted message %s', (_, place, rest) => {
  const room = { top: 50, bottom: 750, above: 50, below: 100 };
  expect(placeLifted({ x: 0, width: 200, ...place }, room)).toEqual(rest);
});

test('requests smaller pictures only from the picture host', () => {
  expect(toUri('https://us.imgix.net/a?b', 96)).toBe('https://us.imgix.net/a?b&fm=jpeg&w=96');
  for (const address of ['https://us.imgix.net/a?w=5', 'imgix/a', 'https://other.example/a'])
    expect(toUri(address)).toBe(address);
});

test.each([
  ['nothing', [], false],
  ['a photo', [{ type: 'image' }], true],
  ['a photo and a file', [{ type: 'image' }, { type: 'file' }], false],
  ['the picture of a linked page', [{ type: 'image', og_scrape_url: 'https://a.example' }], false],
])('%s with the attachments %j can be shown as photos: %s', (_, attachments, expected) => {
  expect(isImage(attachments)).toBe(expected);
});

test('screen readers don’t say a deleted message that is replied to', () => {
  const say = (quoted_message: ChatMessageRecord) =>
    toSpokenText({ message: aMessage({ quoted_message }), isMine: true, time: '12:00', t: String });
  const quoted = aMessage({ text: 'Secret' });
  expect(say(quoted)).toContain('stream.reply_to_message: Secret');
  expect(say({ ...quoted, type: 'deleted' })).toContain(': stream.message_deleted');
});

test('a notification has other texts for the user who caused it', () => {
  const notification = {
    title: 'Ann answered',
    userTitle: 'You answered',
    heading: 'Question',
    body: 'Why?',
  };
  const texts = { heading: 'Question', body: 'Why?' };
  expect(viewOf(notification, true)).toEqual({ title: 'You answered', ...texts });
  expect(viewOf(notification, false)).toEqual({ title: 'Ann answered', ...texts });
  expect(viewOf({ ...notification, partner: { title: 'Look!' } }, false)).toEqual({
    title: 'Look!',
  });
});

describe('an alert for a new message', () => {
  test.each<[string, Partial<ChatMessageRecord>, boolean]>([
    ['the partner’s words', {}, true],
    ['the user’s own, from another device', { user: { id: 'me' } }, false],
    ['a photo without words', { text: '' }, false],
    ['a notification', { related_notification: {} }, false],
    ['what is hidden', { data: { avoidRendering: true } }, false],
  ])('is shown for %s %j: %s', (_, fields, expected) => {
    expect(isAnnounced(aMessage(fields), 'me')).toBe(expected);
  });

  test('finds the conversation in both formats of a channel', () => {
    const fields = { conversationId: 'q1', clientConversationType: ConversationType.question };
    const found = { id: 'q1', type: 'question', packId: undefined, isCoupleChat: false };
    expect(mapChatEventData({ id: 'channel', ...fields })).toEqual(found);
    expect(mapChatEventData({ id: 'channel', data: fields })).toEqual(found);
    expect(mapChatEventData({ id: 'twncht1' })).toMatchObject({ isCoupleChat: true });
  });
});

test.each([
  ['Look: www.example.com/a?b=1.', ['https://www.example.com/a?b=1']],
  [
    '(https://example.com/a_(b)), HTTP://example.org!',
    ['https://example.com/a_(b)', 'HTTP://example.org'],
  ],
  ['ann@example.com, ftp://example.com, file:///etc, javascript:alert(1), 1.2.2027', []],
])('finds the links in "%s": %j', (text, addresses) => {
  expect(addressesIn(text)).toEqual(addresses);
  expect(
    toTextParts(text)
      .map(part => part.text)
      .join(''),
  ).toBe(text);
});
