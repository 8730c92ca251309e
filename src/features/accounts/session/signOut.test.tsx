import { act, renderHook } from '@testing-library/react-native';

import { logError, logFirebaseError } from '@/core/logging';
import { useSettings } from '@/core/settings';
import { google } from '@/services/federatedSignIn';
import { identityService } from '@/services/identity';
import { localNotifications } from '@/services/localNotifications';
import { pushMessaging } from '@/services/pushMessaging';
import { restart } from '@/services/restart';
import { changeProfile, DataProviders } from '@tests/DataProviders';
import { storedTexts, wipeDevice } from '@tests/device';
import { rememberSignIn } from '@tests/restService';

import { beforeSignOut, useSignOut } from '..';

jest.mock('@/core/logging');
jest.mock('@/services/restart', () => ({ restart: jest.fn() }));
jest.mock('@/services/identity/firebaseClient', () => ({
  firebaseClient: { signOut: () => Promise.reject(new Error('Offline')) },
}));

const STORES = ['twained-user-storage-v1', 'twained-redux-storage', 'twained-settings-storage'];
const privateTexts = () =>
  STORES.filter(id => [...storedTexts(id).values()].some(text => text.includes('secret')));

const fail = () => {
  throw new Error('It failed');
};

/** A user with data in every store. */
function signedIn() {
  const use = () => ({ signOut: useSignOut(), ...useSettings() });
  const { result } = renderHook(use, { wrapper: DataProviders });
  STORES.forEach(id => storedTexts(id).set('answers', '"secret"'));
  rememberSignIn('ann');
  return result;
}

afterEach(() => {
  jest.restoreAllMocks();
  jest.clearAllMocks();
  wipeDevice();
});

test.each(STORES)('clears all other stores if %s can’t be cleared', async stuck => {
  const app = signedIn();
  jest.spyOn(storedTexts(stuck), 'delete').mockImplementation(fail);
  await act(() => app.current.signOut());
  expect(privateTexts()).toEqual([stuck]);
  expect(logError).toHaveBeenCalled();
  expect(restart).toHaveBeenCalledTimes(1);
});

test('signs the user out and deletes all data, even if other steps fail', async () => {
  const app = signedIn();
  beforeSignOut(fail);
  jest.spyOn(google, 'signOut').mockImplementation(fail);
  jest.spyOn(localNotifications, 'cancelAll').mockImplementation(fail);
  jest.spyOn(pushMessaging, 'removeExternalUserId').mockImplementation(fail);
  const removeShown = jest.spyOn(localNotifications, 'removeShown');

  await act(() => app.current.signOut());
  expect(privateTexts()).toEqual([]);
  expect(identityService.getCurrent()).toBeNull();
  expect(removeShown).toHaveBeenCalledTimes(1);
  expect(restart).toHaveBeenCalledTimes(1);
  expect(logFirebaseError).toHaveBeenCalledTimes(2);
  expect(app.current.settings.isManuallyLoggingOut).toBe(true);

  // A late change must not write the profile back.
  changeProfile({ name: 'secret' });
  expect(privateTexts()).toEqual([]);
});
