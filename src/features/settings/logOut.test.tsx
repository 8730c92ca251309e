import { act, renderHook } from '@testing-library/react-native';
import { Alert } from 'react-native';

import { AuthApi } from '@/core/api';
import { identityService } from '@/services/identity';
import { localNotifications } from '@/services/localNotifications';
import { restart } from '@/services/restart';
import { aFailure } from '@tests/builders/failures';
import { DataProviders, storeSettings } from '@tests/DataProviders';
import { rememberSignIn } from '@tests/restService';

import { useLogOut } from './useLogOut';

jest.mock('@/services/restart', () => ({ restart: jest.fn() }));

test.each([
  ['ends the pushes to this device', async () => ({}), 0],
  ['lets the system refuse pushes if the service can’t be reached', async () => aFailure(), 1],
  ['doesn’t wait long for the service', () => new Promise<never>(() => undefined), 1],
])('%s', async (_, answer, refusals) => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  const showAlert = jest.spyOn(Alert, 'alert').mockImplementation();
  const refusePushes = jest.spyOn(localNotifications, 'refusePushes');
  const unregistered: unknown[] = [];
  jest.spyOn(AuthApi, 'logout').mockImplementation(token => {
    unregistered.push([identityService.getCurrent()?.uid, token]);
    return answer();
  });
  const { result } = renderHook(useLogOut, { wrapper: DataProviders });
  rememberSignIn('ann');
  storeSettings({ lastKnownPushToken: 'token' });

  result.current.askToLogOut();
  await act(async () => {
    showAlert.mock.lastCall![2]![0]!.onPress!();
    await jest.advanceTimersByTimeAsync(5000);
  });
  // The service only accepts it from a user who is still signed in.
  expect(unregistered).toEqual([['ann', 'token']]);
  expect(refusePushes).toHaveBeenCalledTimes(refusals);
  expect(restart).toHaveBeenCalledTimes(1);
});
