import { analytics } from '@/core/analytics';
import { usageAnalytics } from '@/services/analytics';
import { appEvents, attributionService } from '@/services/attribution';
import { monitoring } from '@/services/monitoring';
import { permissions, trackingConsent } from '@/services/permissions';
import { pushMessaging } from '@/services/pushMessaging';
import { aProfile } from '@tests/builders/profile';
import { rememberSignIn } from '@tests/restService';

import {
  getThirdPartyInfo,
  loginServices,
  logOutServices,
  refreshServices,
  setUserProperties,
} from '.';

const never = () => new Promise<never>(() => undefined);

const spyOnConsent = () => jest.spyOn(trackingConsent, 'getStatus');
beforeEach(() => spyOnConsent().mockResolvedValue('NotAsked'));
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('services that never reply delay a sign-in only until their time limit', async () => {
  jest.useFakeTimers();
  jest.spyOn(pushMessaging, 'getDeviceState').mockImplementation(never);
  jest.spyOn(attributionService, 'getAttribution').mockImplementation(never);
  jest.spyOn(attributionService, 'getDeviceId').mockRejectedValue(new Error('Not started'));
  jest.spyOn(usageAnalytics, 'getAppInstanceId').mockImplementation(never);
  jest.spyOn(usageAnalytics, 'setUserProperties').mockImplementation(never);
  jest.spyOn(permissions, 'check').mockImplementation(never);

  const ids = getThirdPartyInfo();
  await jest.advanceTimersByTimeAsync(3500);
  expect(await ids).toMatchObject({
    adid: '',
    oneSignalId: '',
    attribution: null,
    firebaseAppInstanceId: null,
    facebookId: 'local-anonymous-id',
  });

  const login = loginServices('ann', 'ann@example.com');
  await jest.advanceTimersByTimeAsync(7000);
  expect(await login).toEqual({ notificationsEnabled: false });

  const refresh = refreshServices(aProfile());
  await jest.advanceTimersByTimeAsync(7000);
  await refresh;
});

test('never sends the user’s name to product analytics', async () => {
  const track = jest.spyOn(analytics, 'setUserProperties');
  const sendTags = jest.spyOn(pushMessaging, 'sendTags');
  await setUserProperties({ notificationsEnabled: true });
  expect(track.mock.lastCall?.[0]).not.toHaveProperty('name');
  expect(sendTags.mock.lastCall?.[0]).toEqual({
    platform_os: 'ios',
    hasPush: 'true',
    coupleId: '',
    twained: 'untwained',
    partnerId: 'none',
    name: 'not set',
    hasAccount: 'false',
    firstSeen: expect.stringMatching(/^\d{4}-/),
    firstTimeZone: '',
    firstTimeZoneInMinutes: '',
    hasProfilePhoto: 'false',
    hasCouplePhoto: 'false',
    activeForDays: '-1',
    staff: 'false',
  });
});

test('knows an account from the sign-in, since the service’s profile doesn’t tell', async () => {
  const sendTags = jest.spyOn(pushMessaging, 'sendTags');
  rememberSignIn('ann');
  await refreshServices(aProfile({ hasAccount: undefined }));
  expect(sendTags.mock.lastCall?.[0]).toMatchObject({ hasAccount: 'true' });
});

test('starts tracking only after the user has allowed it', async () => {
  const start = jest.spyOn(appEvents, 'start');
  const allow = jest.spyOn(appEvents, 'enableAdvertiserTracking');
  await loginServices('ann', null);
  expect(start).not.toHaveBeenCalled();

  spyOnConsent().mockResolvedValue('Authorized');
  await Promise.all([loginServices('ann', null), loginServices('ann', null)]);
  expect(start).toHaveBeenCalledTimes(1);
  expect(allow.mock.invocationCallOrder[0]).toBeLessThan(start.mock.invocationCallOrder[0]!);
});

test('removes the user from each service, even if another one fails', async () => {
  jest.spyOn(monitoring, 'setUser').mockImplementation(() => {
    throw new Error('Not started');
  });
  const forget = jest.spyOn(pushMessaging, 'removeExternalUserId');
  await logOutServices();
  expect(forget).toHaveBeenCalledTimes(1);
});
