import { testService } from '../testing/testService';
import { member, visitor } from '../testing/visitor';

const service = testService({ controlPort: 0 });

const rename = (one: ReturnType<typeof visitor>, name: string) =>
  one.call('PATCH', '/profile', { name });

const control = async (method: string, path: string, body?: object) =>
  fetch(`http://127.0.0.1:${service().controlPort}${path}`, {
    method,
    headers: { 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
  });

test('a fault applies to one user, and as often as requested', async () => {
  const [ann, ben] = [await member(service(), 'ann'), await member(service(), 'ben')];
  await control('POST', '/faults', { path: '/profile', status: 503, times: 2, user: 'ann' });
  const statuses = [];
  for (const one of [ben, ann, ann, ann]) statuses.push((await one.call('GET', '/profile')).status);
  expect(statuses).toEqual([200, 503, 503, 200]);
});

test('with `loseReply` the change is stored, with `cut` it isn’t', async () => {
  const cleo = await member(service(), 'cleo');
  service().faults.inject({ path: '/profile', method: 'PATCH', cut: true });
  await expect(rename(cleo, 'Cut')).rejects.toThrow();
  expect((await cleo.profile()).name).toBe('cleo');
  service().faults.inject({ path: '/profile', method: 'PATCH', loseReply: true });
  await expect(rename(cleo, 'Lost')).rejects.toThrow();
  expect((await cleo.profile()).name).toBe('Lost');
});

test('moves the clock for one user', async () => {
  await control('PUT', '/clock', { days: 2, user: 'dora' });
  const created = async (userId: string) =>
    Date.parse((await visitor(service(), userId).profile()).created);
  expect((await created('dora')) - (await created('emil'))).toBeGreaterThan(1.9 * 86_400_000);
});

test('refuses a fault with an unknown field', async () => {
  const answer = await control('POST', '/faults', { path: '/profile', statsu: 503 });
  expect(answer.status).toBe(400);
});
