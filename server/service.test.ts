import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';

import { startService, type RunningService } from './startService';
import { testService } from './testing/testService';
import { identityToken, couple, member, visitor } from './testing/visitor';

const service = testService({ controlPort: 0 });

const seconds = () => Math.floor(Date.now() / 1000);

test.each([
  ['no token', 'null'],
  ['an expired one', identityToken('eve', { exp: seconds() - 1 })],
  ['one of another project', identityToken('eve', { aud: 'other' })],
  ['one of another issuer', identityToken('eve', { iss: 'https://evil.example/demo-twained' })],
  ['one without a user', identityToken('')],
  [
    'one that claims to be signed',
    `${Buffer.from('{"alg":"HS256"}').toString('base64url')}.${identityToken('eve').split('.')[1]}.x`,
  ],
])('status 401 for %s', async (_, token) => {
  expect((await visitor(service(), 'eve', token).call('GET', '/profile')).status).toBe(401);
});

test('the token determines the user, whatever the body says', async () => {
  const ann = await member(service(), 'ann');
  await ann.call('PATCH', '/profile', { userId: 'ben', pairingCompleted: true, name: 'Anna' });
  expect(await ann.profile()).toMatchObject({ userId: 'ann', pairingCompleted: false });
  expect((await visitor(service(), 'ben').profile()).name).toBeUndefined();
});

test('refuses invalid requests with a reason', async () => {
  const ann = visitor(service(), 'ann');
  const answers = await Promise.all([
    ann.call('PUT', '/profile/locale', { locale: 'xx' }),
    ann.call('PUT', '/profile/locale'),
    ann.call('GET', '/nothing/here'),
  ]);
  expect(answers).toEqual([
    { status: 400, data: { message: expect.stringContaining('locale') } },
    { status: 400, data: { message: expect.any(String) } },
    { status: 404, data: { message: expect.any(String) } },
  ]);
});

test('newsletters and offers are off until the person agrees to them', async () => {
  const eve = await member(service(), 'eve');
  const subscriptions = async () => (await eve.call('GET', '/crm/userSubscriptions')).data;
  expect(await subscriptions()).toEqual(['1', '4']);
  await eve.call('PATCH', '/user/consent', { consent: true });
  expect(await subscriptions()).toEqual(['1', '2', '3', '4']);
});

const photo = () =>
  sharp({ create: { width: 60, height: 60, channels: 3, background: '#f05' } })
    .png()
    .toBuffer();

function upload(
  { apiUrl }: RunningService,
  userId: string,
  content: Buffer,
  kind: 'profile' | 'couple' = 'profile',
) {
  const form = new FormData();
  form.append(`${kind}Image`, new Blob([content as unknown as string]), 'me.png');
  return fetch(`${apiUrl}/userImages/${kind}`, {
    method: 'POST',
    headers: { authorization: `Bearer ${identityToken(userId)}` },
    body: form,
  });
}

test('accepts only pictures up to a certain size', async () => {
  const contents = [Buffer.alloc(11_000_000), Buffer.from('no picture'), await photo()];
  const statuses = [];
  for (const content of contents) statuses.push((await upload(service(), 'ann', content)).status);
  expect(statuses).toEqual([413, 415, 200]);
});

test('keeps a partner’s own photo after the other one has replaced it', async () => {
  const { ann, ben } = await couple(service(), {
    before: async one => {
      if (one.userId.startsWith('ann'))
        await upload(service(), one.userId, await photo(), 'couple');
    },
  });
  const { coupleImg } = await ben.profile();
  await upload(service(), ben.userId, await photo(), 'couple');
  await ben.call('DELETE', '/authV2/account');
  expect((await ann.profile()).coupleImg).toEqual(coupleImg);
  expect((await fetch(coupleImg!.url)).status).toBe(200);
});

test('keeps records and photos after a restart', async () => {
  const stateDir = mkdtempSync(join(tmpdir(), 'restart-'));
  const before = await startService({ stateDir });
  const ann = await member(before, 'ann');
  await upload(before, 'ann', await photo());
  await before.close();

  const after = await startService({ stateDir });
  const profile = await visitor(after, 'ann').profile();
  expect(profile).toMatchObject({
    name: 'ann',
    pairingCode: ann.pairingCode,
    userImg: { blurHash: expect.any(String) },
  });
  const stored = await fetch(profile.userImg!.url);
  expect(stored.headers.get('content-type')).toBe('image/jpeg');
  await after.close();
  rmSync(stateDir, { recursive: true });
});
