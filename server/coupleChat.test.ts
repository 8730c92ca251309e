import { aQuestion } from '@tests/builders/conversations';

import type { ChatTokenAnswer, CoupleChannelAnswer } from '../contract/chat';
import { startChat, type RunningChat } from './chat/startChat';
import { startService, type RunningService } from './startService';
import { couple, type visitor } from './testing/visitor';

const keys = { apiKey: 'local', secret: 'secret' };
let chat: RunningChat;
let service: RunningService;
beforeAll(async () => {
  chat = await startChat(keys);
  service = await startService({ chat: { url: chat.url, ...keys } });
});
afterAll(() => Promise.all([service.close(), chat.close()]));

interface ChannelState {
  channel: { id: string; conversationId?: string; clientConversationType?: string };
}

/** The channels that a user finds in the chat service with the token from the REST service. */
async function channelsOf(one: ReturnType<typeof visitor>) {
  const { data } = await one.call<ChatTokenAnswer>('POST', '/chat/token');
  const answer = await fetch(`${chat.url}/channels?api_key=${keys.apiKey}`, {
    method: 'POST',
    headers: { authorization: data.userToken, 'content-type': 'application/json' },
    body: JSON.stringify({ filter_conditions: { members: { $in: [one.userId] } } }),
  });
  const { channels } = (await answer.json()) as { channels: ChannelState[] };
  return channels.map(({ channel }) => channel);
}

test('a couple’s chats open with the pairing, close with it, and open again', async () => {
  const { ann, ben } = await couple(service);
  const { data } = await ben.call<CoupleChannelAnswer>('GET', '/chat/legacy-chat');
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
  await ann.call('POST', '/pairing', { pairingCode: ben.pairingCode });
  expect(await channelsOf(ben)).toHaveLength(1);
  await ann.call('PUT', '/chat/ensure-conversation-channels');
  expect(await channelsOf(ben)).toHaveLength(2);
});
