import { AuthApi } from '@/core/api';
import { pushMessaging } from '@/services/pushMessaging';
import { recordedCalls } from '@/services/recording';

import * as messaging from '.';

/** The calls to the two services that `act` causes. */
const calls = async (act: () => unknown) => {
  const before = recordedCalls().length;
  await act();
  return recordedCalls()
    .slice(before)
    .filter(({ service }) => /Messaging$/.test(service))
    .map(({ operation, inputs }) => [operation, ...inputs]);
};

test('uses the second service only if it is on, and sends it fewer properties of the user', async () => {
  const user = { name: 'not set', staff: false, email: 'ann@example.org' };
  const tags = ['sendTags', { name: 'not set', staff: 'false', email: 'ann@example.org' }];
  const features = { hasBrazeSdk: false, hasBrazePushNotifications: true };

  const started = await calls(() => messaging.init(features));
  expect(started.slice(-2)).toEqual([
    ['pauseInAppMessages', true],
    ['sendTags', { hasBrazePushNotifications: 'true' }],
  ]);
  expect(await calls(() => messaging.setUserProperties(user))).toEqual([tags]);
  expect(await calls(() => messaging.setPushToken('token'))).toEqual([]);

  expect(await calls(() => messaging.init({ ...features, hasBrazeSdk: true }))).toEqual([]);
  expect(await calls(() => messaging.setUserProperties(user))).toEqual([
    tags,
    ['setEmail', 'ann@example.org'],
  ]);
  expect(await calls(() => messaging.setPushToken('token'))).toEqual([
    ['registerAndroidPushToken', 'token'],
  ]);
});

test('only a few events trigger in-app messages', async () => {
  const triggered = await calls(() => {
    messaging.logEvent('screen_view', 'Today');
    messaging.logEvent('pairing_complete', '{}');
  });
  expect(triggered).toEqual([['addTrigger', 'pairing_complete', '{}']]);
});

test('doesn’t wait long for a service that doesn’t reply', async () => {
  const never = new Promise<never>(() => undefined);
  jest.spyOn(pushMessaging, 'getDeviceState').mockReturnValue(never);
  jest.spyOn(pushMessaging, 'getTags').mockReturnValue(never);
  jest.useFakeTimers();
  const answers = Promise.all([messaging.getOneSignalId(), messaging.getIsContactable()]);
  await jest.advanceTimersByTimeAsync(3500);
  expect(await answers).toEqual(['', undefined]);
  jest.useRealTimers();
});

test('a registration succeeds only if the service confirms it', async () => {
  const register = jest.spyOn(AuthApi, 'register');
  const answers = [{ data: { success: true } }, { data: { success: false } }, {}];
  const results = [];
  for (const answer of answers) {
    register.mockResolvedValueOnce(answer);
    results.push(await messaging.registerUser('ann', 'ann@example.org', 'en-US', {}));
  }
  expect(results).toEqual([true, false, false]);
});
