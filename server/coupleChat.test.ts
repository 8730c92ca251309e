import { aQuestion } from '@tests/builders/conversations';

import type {
  ChannelIdReply,
  ChatTokenReply,
  ConversationChannelsReply,
  CoupleChannelReply,
} from '../contract/chat';
import type { QuestionRecord } from '../contract/questions';
import { CHAT_KEYS, testServices } from './testing/testService';
import { couple, type visitor } from './testing/visitor';

const running = testServices();

interface ChannelState {
  channel: {
    id: string;
    created_at: string;
    conversationId?: string;
    clientConversationType?: string;
  };
}

/** Calls the chat service with the token that the REST service gives the user. */
async function callChat(one: ReturnType<typeof visitor>, path: string, body: object) {
  const { data } = await one.call<ChatTokenReply>('POST', '/chat/token');
  const answer = await fetch(`${running.chat.url}${path}?api_key=${CHAT_KEYS.apiKey}`, {
    method: 'POST',
    headers: { authorization: data.userToken, 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });
  return answer.json() as Promise<unknown>;
}

async function channelsOf(one: ReturnType<typeof visitor>) {
  const search = { filter_conditions: { members: { $in: [one.userId] } } };
  const { channels } = (await callChat(one, '/channels', search)) as { channels: ChannelState[] };
  return channels.map(({ channel }) => channel);
}

test('a couple’s channels are opened with the pairing, closed after it, and opened again', async () => {
  const { ann, ben } = await couple(running.service);
  const { data } = await ben.call<CoupleChannelReply>('GET', '/chat/legacy-chat');
  expect(data.legacyChannelId).toMatch(/^twncht/);
  expect(await channelsOf(ann)).toMatchObject([{ id: data.legacyChannelId }]);

  const { id } = aQuestion();
  for (const one of [ann, ben])
    await one.call('POST', '/questions', { questionId: id, message: 'Yes' });
  const both = await channelsOf(ben);
  expect(both).toHaveLength(2);
  expect(both).toContainEqual(
    expect.objectContaining({ conversationId: id, clientConversationType: 'question' }),
  );

  await ann.call('DELETE', '/pairing', { reason: 'technical' });
  expect(await channelsOf(ben)).toEqual([]);
  await ann.call('POST', '/pairing', { pairingCode: (await ben.profile()).pairingCode });
  expect(await channelsOf(ben)).toHaveLength(1);
  await ann.call('PUT', '/chat/ensure-conversation-channels');
  expect(await channelsOf(ben)).toHaveLength(2);
});

test('the channels of earlier conversations aren’t newer than `completedAt`, which is the same for both partners', async () => {
  const { ann, ben } = await couple(running.service, {
    before: async one => {
      await one.call('POST', '/questions', { questionId: aQuestion().id, message: 'Yes' });
    },
  });
  const open = async (one: typeof ann) =>
    (await one.call<ConversationChannelsReply>('PUT', '/chat/ensure-conversation-channels')).data
      .completedAt;
  expect(await open(ann)).toBeUndefined();
  const completedAt = await open(ann);
  const chat = (await channelsOf(ann)).find(({ conversationId }) => conversationId);
  expect(Date.parse(chat!.created_at)).toBeLessThanOrEqual(Date.parse(completedAt!));
  expect(await open(ben)).toBe(completedAt);
});

test('a question has the number of unread messages in its chat', async () => {
  const { ann, ben } = await couple(running.service);
  const { id } = aQuestion();
  const waiting = async (one: typeof ann) =>
    (await one.call<QuestionRecord>('GET', `/conversations/question/${id}`)).data.unreadCount;
  for (const one of [ann, ben])
    await one.call('POST', '/questions', { questionId: id, message: 'Yes' });
  expect(await waiting(ann)).toBe(0);

  const { data } = await ben.call<ChannelIdReply>('GET', `/chat/question/${id}`);
  const channel = `/channels/messaging/${data.channelId}`;
  for (const text of ['Tell me more', 'Please'])
    await callChat(ben, `${channel}/message`, { message: { text } });
  expect([await waiting(ann), await waiting(ben)]).toEqual([2, 0]);

  await callChat(ann, `${channel}/read`, {});
  expect(await waiting(ann)).toBe(0);
});
