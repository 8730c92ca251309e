import { act, renderHook, waitFor } from '@testing-library/react-native';

import { followEvents } from '@/core/analytics';
import { PairingApi } from '@/core/api';
import { clearRequestCache, useCachedApi } from '@/core/cache';
import { useProfile } from '@/core/profile';
import { store } from '@/core/store';
import { aFailure } from '@tests/builders/failures';
import { AlertingProviders } from '@tests/DataProviders';
import { restService } from '@tests/restService';

import { member } from '../../../../server/testing/visitor';
import { usePairingInit } from './usePairingInit';
import { usePairingStatus } from './usePairingStatus';
import { usePairOrShowError } from './usePairOrShowError';
import { usePairWith } from './usePairWith';
import { useUnpair } from './useUnpair';

const { service, signIn } = restService();

const profile = () => store.getState().profile;
const fail = (fault: object) => service().faults.inject({ path: '/pairing', ...fault });

let count = 0;
/** The user of this app, and Ben, whom they may pair with. */
async function twoPeople() {
  count += 1;
  const me = await signIn(`me-${count}`);
  const ben = await member(service(), `ben-${count}`, 'Ben');
  const { result } = renderHook(
    () => ({
      pairWith: usePairWith(),
      pairOrShowError: usePairOrShowError(),
      unpair: useUnpair(),
      ...usePairingInit(),
      ...useProfile(),
    }),
    { wrapper: AlertingProviders },
  );
  await act(() => result.current.refreshProfile());
  return { me, ben, app: result };
}
type People = Awaited<ReturnType<typeof twoPeople>>;

interface Timeout {
  /** Whether the service has carried out the request before. */
  isDone: boolean;
  /** Set if a gateway replies in place of the service. */
  status?: number;
}

/** Simulates a request that times out. */
function timeOut(operation: 'pair' | 'unpair', { isDone, status }: Timeout) {
  const original = PairingApi[operation] as (...inputs: unknown[]) => Promise<unknown>;
  jest.spyOn(PairingApi, operation).mockImplementationOnce(async (...inputs: unknown[]) => {
    if (isDone) await original(...inputs);
    return aFailure({ error: 'timeout of 12000ms exceeded', status });
  });
}

const events: string[] = [];
/** The properties of all events, as text. */
let reports = '';
followEvents((name, properties) => {
  const { reason } = JSON.parse(properties) as { reason?: string };
  if (name.startsWith('pairing_')) events.push(reason ?? name);
  reports += properties;
});

beforeEach(() => {
  service().faults.clear();
  clearRequestCache();
  events.length = 0;
});

const linked = expect.objectContaining({ completed: true });
const open = expect.objectContaining({ completed: false, isInvalid: false });
const wrongCode = expect.objectContaining({ completed: false, isInvalid: true });

type Case = [
  name: string,
  prepare: (people: People) => unknown,
  result: typeof linked,
  reported: string[],
];

test.each<Case>([
  ['is answered', () => undefined, linked, []],
  ['times out, yet links', () => timeOut('pair', { isDone: true }), linked, ['pairing_timeout']],
  ['times out', () => timeOut('pair', { isDone: false }), open, ['pairing_timeout']],
  [
    'is taken without linking',
    () =>
      jest
        .spyOn(PairingApi, 'pair')
        .mockResolvedValueOnce({ data: { completed: false, partnerName: '', partnerUserId: '' } }),
    open,
    [],
  ],
  ['links, but the reply is lost', () => fail({ loseReply: true }), linked, ['unknown']],
  ['never arrives', () => fail({ cut: true }), open, ['unknown']],
  ['finds the service down', () => fail({ status: 503 }), open, ['unknown']],
  [
    'comes after the partner has paired with the user',
    async ({ me, ben }) => ben.call('POST', '/pairing', { pairingCode: me.pairingCode }),
    linked,
    [],
  ],
  [
    'comes after the partner has paired with somebody else',
    async ({ ben }) => {
      const { pairingCode } = await member(service(), `cleo-${count}`);
      await ben.call('POST', '/pairing', { pairingCode });
    },
    wrongCode,
    ['already_twained'],
  ],
])('a request to pair that %s', async (_, prepare, expected, reported) => {
  const people = await twoPeople();
  await prepare(people);
  const { app, ben } = people;
  const code = ben.pairingCode.toLowerCase();
  const result = await act(() => app.current.pairWith(code, code));
  expect(result).toEqual(expected);
  expect(reports).not.toContain(code);
  expect(events).toEqual(['pairing_partner_code_entered', ...reported]);
  expect(profile()).toMatchObject(
    expected === linked
      ? { pairingCompleted: true, partnerName: 'Ben' }
      : { pairingCompleted: false },
  );
});

test('rejects unknown codes and the user’s own', async () => {
  const { app, me } = await twoPeople();
  expect(await act(() => app.current.pairWith('XXX-000'))).toEqual(wrongCode);
  expect(await act(() => app.current.pairWith(me.pairingCode))).toEqual(wrongCode);
  expect(events.filter(event => event !== 'pairing_partner_code_entered')).toEqual([
    'unknown_pairing_code',
    'pair_with_self',
  ]);
});

test.each([
  ['is answered', () => undefined, true],
  ['times out, yet happens', () => timeOut('unpair', { isDone: true }), true],
  [
    'times out at a gateway, yet happens',
    () => timeOut('unpair', { isDone: true, status: 504 }),
    true,
  ],
  ['times out', () => timeOut('unpair', { isDone: false }), false],
  ['is refused', () => fail({ status: 400 }), false],
])('an unpairing that %s', async (_, prepare, isOver) => {
  const { app, ben } = await twoPeople();
  await act(() => app.current.pairWith(ben.pairingCode));
  prepare();
  expect(await act(() => app.current.unpair('unknown'))).toBe(isOver);
  expect((await ben.profile()).pairingCompleted).toBe(!isOver);
  expect(profile().pairingCompleted).toBe(!isOver);
  expect(profile().partnerName).toBe(isOver ? undefined : 'Ben');
});

test('saves the name despite one lost request', async () => {
  const { app, me } = await twoPeople();
  service().faults.inject({ path: '/pairing/init', cut: true });
  await act(() => app.current.saveName('Ann'));
  expect((await me.profile()).name).toBe('Ann');
  expect(profile().name).toBe('Ann');
});

test('sends a name together with the pairing if that failed before', async () => {
  const { app, ben } = await twoPeople();
  for (const path of ['/pairing/init', '/profile'])
    service().faults.inject({ path, status: 500, times: 3 });
  await act(() => app.current.saveName('Ann'));
  service().faults.clear();
  expect(profile().name).toBe('Ann');
  expect(await act(() => app.current.pairOrShowError(ben.pairingCode))).toEqual(linked);
  expect((await ben.profile()).partnerName).toBe('Ann');
});

test('notices that the partner was faster, and updates the profile', async () => {
  const { me, ben } = await twoPeople();
  await ben.call('POST', '/pairing', { pairingCode: me.pairingCode });
  const { result } = renderHook(
    () => ({ ...usePairingStatus(), cached: useCachedApi('pairing/status') }),
    { wrapper: AlertingProviders },
  );
  expect(result.current).toMatchObject({ loading: true });
  await waitFor(() =>
    expect(result.current.cached).toEqual({ pairingCompleted: true, code: me.pairingCode }),
  );
  expect(result.current).toMatchObject({ loading: false, status: { pairingCompleted: true } });
  expect(profile().partnerName).toBe('Ben');
});

test('doesn’t return an earlier failure while the status is being fetched again', async () => {
  await twoPeople();
  fail({ path: '/pairing/status', status: 400 });
  const first = renderHook(usePairingStatus, { wrapper: AlertingProviders });
  await waitFor(() => expect(first.result.current.error).toMatchObject({ status: 400 }));
  first.unmount();

  const seen: (Error | undefined)[] = [];
  const { result } = renderHook(
    () => {
      const state = usePairingStatus();
      seen.push(state.error);
      return state;
    },
    { wrapper: AlertingProviders },
  );
  await waitFor(() => expect(result.current.status?.pairingCompleted).toBe(false));
  expect(seen.filter(Boolean)).toEqual([]);
});
