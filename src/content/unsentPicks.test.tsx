import { act, renderHook } from '@testing-library/react-native';

import { AlertingProviders, changeProfile } from '@tests/DataProviders';
import { restService } from '@tests/restService';

import { useUnsentPicks } from './unsentPicks';

jest.mock('@/core/logging');

const { service, signIn } = restService();

test('only the partner whom unsent choices are about gets them', async () => {
  const { call, userId } = await signIn('ann');
  changeProfile({ userId, partnerUserId: undefined });
  const { result: quiz } = renderHook(() => useUnsentPicks<number>('quiz', 'quiz_response'), {
    wrapper: AlertingProviders,
  });
  const submit = jest.fn(async () => true);
  const send = () => act(() => quiz.current.send(submit));

  act(() => quiz.current.pick('chosen before the pairing', () => 4));
  changeProfile({ partnerUserId: 'ben' });
  act(() => quiz.current.pick('chosen later', () => 2));
  expect(quiz.current.picks).toEqual({ 'chosen before the pairing': 4, 'chosen later': 2 });

  // On another device, Ann has found another partner.
  const { pairingCode } = await signIn('tom');
  await signIn('ann');
  await call('POST', '/pairing', { pairingCode });
  service().faults.inject({ path: '/profile', status: 503, times: 3 });
  expect(await send()).toBe(false);
  expect(Object.keys(quiz.current.picks)).toHaveLength(2);
  expect(await send()).toBe(false);
  expect(submit).not.toHaveBeenCalled();
  expect(quiz.current.picks).toEqual({});

  act(() => quiz.current.pick('about Tom', () => 5));
  expect(await send()).toBe(true);
  expect(quiz.current.picks).toEqual({});
});
