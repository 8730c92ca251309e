import { Platform } from 'react-native';

import { analytics } from '@/core/analytics';
import { trackingConsent } from '@/services/permissions';
import { recordedCalls } from '@/services/recording';

import { useShowIOSConsent } from './consent';

const track = jest.spyOn(analytics, 'track').mockResolvedValue();
const getStatus = jest.spyOn(trackingConsent, 'getStatus');
const ask = jest.spyOn(trackingConsent, 'ask').mockResolvedValue(true);
const hasStarted = () => recordedCalls('appEvents').some(({ operation }) => operation === 'start');

beforeEach(() => jest.clearAllMocks());

test('Android has no dialog for tracking', async () => {
  const { OS } = Platform;
  Platform.OS = 'android';
  await useShowIOSConsent()();
  Platform.OS = OS;
  expect([track.mock.calls, hasStarted()]).toEqual([[], false]);
});

test('asks once, and then starts the services that depend on the answer', async () => {
  getStatus.mockResolvedValueOnce('NotAsked');
  getStatus.mockResolvedValue('Authorized');
  await useShowIOSConsent()();
  expect(track.mock.calls).toEqual([
    ['consent_request', { asked: true }],
    ['consent_result', { granted: true }],
  ]);
  await useShowIOSConsent()();
  expect(track).toHaveBeenLastCalledWith('consent_request', {
    asked: false,
    not_asked_reason: 'Authorized',
  });
  expect(ask).toHaveBeenCalledTimes(1);
  expect(hasStarted()).toBe(true);
});
