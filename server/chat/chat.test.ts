import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { StreamChat, type Channel } from 'stream-chat';

import { makeChatToken } from './chatToken';
import { startChat } from './startChat';
import { chatForTests, until } from './testClients';

const { service, server, token, newClient, connect } = chatForTests();

/** Ann's and Ben's views of a channel of their own, both watched. */
async function coupleChannel(name: string) {
  const [ann, ben] = [`ann-${name}`, `ben-${name}`];
  const made = server().channel('messaging', name, { members: [ann, ben], created_by_id: ann });
  await made.create();
  const watched = async (id: string) => {
    const channel = (await connect(id)).channel('messaging', name);
    await channel.watch();
    return channel;
  };
  return { ann, ben, anns: await watched(ann), bens: await watched(ben) };
}

const last = ({ state }: Channel) => state.messages.at(-1);

const people = { ann: 'ann', ben: 'ben' };

describe('connecting', () => {
  test('fetches a new token when the old one has expired', async () => {
    const provider = jest
      .fn<Promise<string>, []>()
      .mockResolvedValueOnce(token('late', { exp: 1 }))
      .mockResolvedValue(token('late'));
    await newClient().connectUser({ id: 'late' }, provider);
    expect(provider).toHaveBeenCalledTimes(2);
  });

  test('refuses forged tokens for sockets and requests', async () => {
    const forged = makeChatToken('guessed', { user_id: people.ann });
    await expect(newClient().connectUser({ id: people.ann }, forged)).rejects.toThrow(/signature/);
    const answer = await fetch(`${service().url}/unread?api_key=local`, {
      headers: { authorization: forged },
    });
    expect(answer.status).toBe(401);
  });
});

test('only members can read a channel', async () => {
  await coupleChannel('private');
  const eve = await connect('eve');
  expect(await eve.queryChannels({ cid: 'messaging:private' })).toEqual([]);
  await expect(eve.channel('messaging', 'private').watch()).rejects.toMatchObject({ status: 403 });
});

test('notifies members who don’t watch the channel, and counts their unread messages', async () => {
  const { ann, ben } = { ann: await connect('ann-away'), ben: await connect('ben-away') };
  const made = server().channel('messaging', 'away', {
    members: ['ann-away', 'ben-away'],
    created_by_id: 'ann-away',
  });
  await made.create();
  const anns = ann.channel('messaging', 'away');
  await anns.watch();
  const heard = new Promise(resolve => ben.on('notification.message_new', resolve));
  await anns.sendMessage({ text: 'Are you there?' });
  await heard;
  await made.sendMessage({ text: 'only for the record', silent: true, user_id: 'ann-away' });
  await made.sendMessage({ text: 'by a server for him', user_id: 'ben-away' });

  const [bens] = await ben.queryChannels({ members: { $in: ['ben-away'] } }, {}, { watch: true });
  expect(bens!.countUnread()).toBe(1);
  await until(() => anns.state.watchers['ben-away']?.online);
  await bens!.markRead();
  await until(() => anns.state.read['ben-away']?.last_read_message_id === last(anns)?.id);
  expect((await ben.getUnreadCount()).total_unread_count).toBe(0);
});

test('delivers messages, replies, changes, reactions and deletions to the partner', async () => {
  const { anns, bens, ben } = await coupleChannel('talk');
  const { message } = await anns.sendMessage({ text: 'hi', mood: 'happy' } as { text: string });
  await until(() => last(bens)?.text === 'hi');
  expect(last(bens)).toMatchObject({ mood: 'happy' });

  await bens.sendReaction(message.id, { type: 'reaction_1' }, { enforce_unique: true });
  await bens.sendReaction(message.id, { type: 'reaction_2' }, { enforce_unique: true });
  await until(() => last(anns)?.latest_reactions?.[0]?.type === 'reaction_2');
  expect(last(anns)?.latest_reactions).toMatchObject([{ user: { id: ben } }]);
  await bens.deleteReaction(message.id, 'reaction_2');
  await until(() => last(anns)?.latest_reactions?.length === 0);

  await bens.sendMessage({ text: 'what?', quoted_message_id: message.id });
  await until(() => last(anns)?.quoted_message?.text === 'hi');
  await anns.getClient().updateMessage({ ...anns.state.findMessage(message.id)!, text: 'hello' });
  await until(() => last(bens)?.quoted_message?.text === 'hello');
  expect(bens.state.findMessage(message.id)).toMatchObject({ text: 'hello', mood: 'happy' });

  await expect(bens.getClient().deleteMessage(message.id)).rejects.toMatchObject({ code: 17 });
  await anns.getClient().deleteMessage(message.id);
  await until(() => bens.state.findMessage(message.id)?.type === 'deleted');
});

test('doesn’t store a text that begins like a command', async () => {
  const { anns } = await coupleChannel('commands');
  const { message } = await anns.sendMessage({ text: '/hug' });
  expect(message.type).toBe('error');
  expect((await anns.query({ messages: { limit: 1 } })).messages).toEqual([]);
});

test('delivers typing events and custom events', async () => {
  const { anns, bens, ann } = await coupleChannel('events');
  await anns.keystroke();
  await until(() => Boolean(bens.state.typing[ann]));
  await anns.stopTyping();
  await until(() => !bens.state.typing[ann]);

  const heard = new Promise(resolve => bens.getClient().on('all', resolve));
  await anns.sendEvent({ type: 'nudge', strength: 3 } as never);
  expect(await heard).toMatchObject({ type: 'nudge', strength: 3 });
});

test('stores uploaded pictures until they are deleted', async () => {
  const { anns } = await coupleChannel('pictures');
  const picture = Buffer.from('not really a picture');
  // Under Node the client takes a buffer, though its types know browsers and phones only.
  const { file } = await anns.sendImage(picture as unknown as File, 'dot.png', 'image/png');
  expect(Buffer.from(await (await fetch(file)).arrayBuffer())).toEqual(picture);
  await anns.deleteImage(file);
  expect((await fetch(file)).status).toBe(404);
});

test('loads missed messages after the connection was lost', async () => {
  const { anns, bens, ben } = await coupleChannel('tunnel');
  const recovered = new Promise(resolve => bens.getClient().on('connection.recovered', resolve));
  service().dropSockets(ben);
  await until(() => !anns.state.watchers[ben]);
  await anns.sendMessage({ text: 'while you were away' });
  await recovered;
  await until(() => last(bens)?.text === 'while you were away');
  await anns.sendMessage({ text: 'live again' });
  await until(() => last(bens)?.text === 'live again');
});

test('returns older messages page by page, in order and without duplicates', async () => {
  const { anns } = await coupleChannel('history');
  for (let index = 0; index < 130; index += 1) await anns.sendMessage({ text: `${index}` });
  const fresh = (await connect('ben-history')).channel('messaging', 'history');
  await fresh.watch();
  expect(fresh.state.messages).toHaveLength(100);
  await fresh.query({ messages: { limit: 100, id_lt: fresh.state.messages[0]!.id } });
  expect(fresh.state.messages.map(({ text }) => Number(text))).toEqual([...Array(130).keys()]);
});

test('members who are removed by a server can no longer read the channel', async () => {
  const { bens, ann, ben } = await coupleChannel('parted');
  const client = bens.getClient();
  await server().channel('messaging', 'parted').removeMembers([ann, ben]);
  await until(() => bens.disconnected);
  expect(await client.queryChannels({ cid: 'messaging:parted' })).toEqual([]);
});

test('keeps all messages after a restart', async () => {
  const stateDir = mkdtempSync(join(tmpdir(), 'chat-'));
  const settings = { apiKey: 'local', secret: 'same', stateDir };
  const write = async (url: string, text: string) => {
    const client = new StreamChat('local', { baseURL: url, allowServerSideConnect: true });
    await client.connectUser({ id: 'ann' }, makeChatToken('same', { user_id: 'ann' }));
    const channel = client.channel('messaging', 'kept');
    await channel.watch();
    await channel.sendMessage({ text });
    const texts = channel.state.messages.map(message => message.text);
    await client.disconnectUser();
    return texts;
  };
  const before = await startChat(settings);
  const client = new StreamChat('local', 'same', { baseURL: before.url });
  await client.channel('messaging', 'kept', { members: ['ann'], created_by_id: 'ann' }).create();
  await write(before.url, 'one');
  await before.close();
  const after = await startChat(settings);
  expect(await write(after.url, 'two')).toEqual(['one', 'two']);
  await after.close();
  rmSync(stateDir, { recursive: true });
});
