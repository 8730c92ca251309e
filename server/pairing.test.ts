import { testService } from './testing/testService';
import { member } from './testing/visitor';

const service = testService();

type Member = Awaited<ReturnType<typeof member>>;
const pair = (me: Member, pairingCode: string) => me.call('POST', '/pairing', { pairingCode });

let count = 0;
const members = (names: string[]) => {
  count += 1;
  return Promise.all(names.map(name => member(service(), `${name}${count}`, name)));
};

test('two partners who pair at the same time become one couple', async () => {
  const [ann, ben] = (await members(['Ann', 'Ben'])) as [Member, Member];
  const answers = await Promise.all([
    pair(ann, ben.pairingCode.toLowerCase()),
    pair(ben, ann.pairingCode),
    pair(ann, ben.pairingCode),
  ]);
  expect(answers.map(({ status }) => status)).toEqual([200, 200, 200]);
  expect(answers[1]?.data).toEqual({
    partnerName: 'Ann',
    partnerUserId: ann.userId,
    completed: true,
  });
  expect(await ann.profile()).toMatchObject({ pairingCompleted: true, partnerName: 'Ben' });
  expect(await ben.profile()).toMatchObject({ pairingCompleted: true, partnerName: 'Ann' });
});

test('only one of two users can pair with the same partner', async () => {
  const [ann, ben, cleo] = (await members(['Ann', 'Ben', 'Cleo'])) as [Member, Member, Member];
  const answers = await Promise.all([pair(ann, cleo.pairingCode), pair(ben, cleo.pairingCode)]);
  expect(answers.map(({ status }) => status).sort()).toEqual([200, 409]);
  const profiles = await Promise.all([ann, ben].map(one => one.profile()));
  expect(profiles.filter(({ pairingCompleted }) => pairingCompleted)).toHaveLength(1);
});

test('a refusal has the text by which the app recognises its reason', async () => {
  const [ann, ben, cleo] = (await members(['Ann', 'Ben', 'Cleo'])) as [Member, Member, Member];
  await pair(ann, ben.pairingCode);
  const refusals = await Promise.all([
    pair(ann, 'XXX-000'),
    pair(cleo, cleo.pairingCode),
    pair(cleo, ben.pairingCode),
  ]);
  expect(refusals).toEqual([
    { status: 404, data: { message: expect.stringContaining('Partner Profile') } },
    { status: 400, data: { message: expect.stringContaining('pair with himself') } },
    { status: 409, data: { message: expect.stringContaining('already twained') } },
  ]);
});

test('after unpairing, shared data is hidden from a new partner, and restored for the same one', async () => {
  const [ann, ben, cleo] = (await members(['Ann', 'Ben', 'Cleo'])) as [Member, Member, Member];
  await pair(ann, ben.pairingCode);
  await ann.call('PUT', '/profile/aboutYourRelationship/married', { married: 'Engaged' });
  expect((await ben.profile()).userInfo?.aboutYourRelationship).toEqual({ married: 'Engaged' });

  const unpair = () => ben.call('DELETE', '/pairing', { reason: 'wrong_person' });
  expect([(await unpair()).status, (await unpair()).status]).toEqual([200, 200]);
  const alone = await ann.profile();
  expect(alone).toMatchObject({ pairingCompleted: false, partnerUserId: null });
  expect(alone.partnerName).toBeUndefined();
  const { pairingCode } = await ben.profile();
  expect([await pair(ann, ben.pairingCode), await pair(ben, ann.pairingCode)]).toMatchObject([
    { status: 404 },
    { status: 404 },
  ]);
  expect(pairingCode).not.toBe(ben.pairingCode);

  await pair(ann, cleo.pairingCode);
  expect((await cleo.profile()).userInfo?.aboutYourRelationship).toEqual({});
  await ann.call('DELETE', '/pairing', { reason: 'unknown' });
  await pair(ben, (await ann.profile()).pairingCode);
  expect((await ben.profile()).userInfo?.aboutYourRelationship).toEqual({ married: 'Engaged' });
});

test('a pairing code reveals only the name of its owner', async () => {
  const [ann, ben] = (await members(['Ann', 'Ben'])) as [Member, Member];
  const { data } = await ben.call('GET', `/profile/code/${ann.pairingCode}`);
  expect(data).toEqual({
    name: 'Ann',
    pairingCode: ann.pairingCode,
    pairingCompleted: false,
  });
  expect((await ben.call('GET', '/profile/code/XXX-000')).status).toBe(404);
});

test('after ten wrong codes, even a right one is refused for a while', async () => {
  const [ann, ben, cleo] = (await members(['Ann', 'Ben', 'Cleo'])) as [Member, Member, Member];
  const guess = (digit: number) => pair(ann, `XXX-00${digit}`);
  const look = (code: string) => ann.call('GET', `/profile/code/${code}`);
  const statuses: number[] = [];
  for (let digit = 0; digit < 9; digit += 1) statuses.push((await guess(digit)).status);
  // Trying the same code again doesn't count as another guess.
  for (const digit of [8, 8, 8]) statuses.push((await guess(digit)).status);
  expect(new Set(statuses)).toEqual(new Set([404]));
  expect([await look('XXX-009'), await look(ben.pairingCode)]).toMatchObject([
    { status: 404 },
    { status: 429 },
  ]);
  expect((await pair(ann, ben.pairingCode)).status).toBe(429);
  expect((await pair(cleo, ben.pairingCode)).status).toBe(200);

  service().faults.moveClock(1);
  expect((await pair(ann, ben.pairingCode)).data).toMatchObject({
    message: expect.stringContaining('already twained'),
  });
  service().faults.clear();
});
