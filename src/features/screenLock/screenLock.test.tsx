import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Alert, Text } from 'react-native';

import { showDialog } from '@/components/dialogs';
import { getSetting, SettingsProvider } from '@/core/settings';
import { sleep } from '@/lib/utils';
import { biometricControls } from '@/services/biometrics';
import { permissionControls, permissions } from '@/services/permissions';
import { recordedCalls } from '@/services/recording';
import { moveTo } from '@tests/appState';
import { wipeDevice } from '@tests/device';

import { ScreenLock, ScreenLockLayer } from '.';

jest.mock('@/navigation/routes', () => ({ useScreenNavigation: () => ({ dismiss: jest.fn() }) }));

const openApp = () =>
  render(
    <SettingsProvider>
      <ScreenLockLayer>
        {isLocked => (
          <>
            <Text>{isLocked ? 'locked' : 'in use'}</Text>
            <ScreenLock />
          </>
        )}
      </ScreenLockLayer>
    </SettingsProvider>,
  );

const settle = () => act(() => sleep(0));
const toggle = async () => {
  fireEvent(screen.getByRole('switch', { name: 'Require unlock' }), 'valueChange');
  await settle();
};
const isLocked = () => screen.queryByText('in use') === null;
const attempts = () => recordedCalls('biometrics').length;
const tryAgain = () => screen.queryByText('Try again');

beforeEach(wipeDevice);

test('locks the app in the background and at its start, if the setting is on', async () => {
  const { unmount } = openApp();
  moveTo('background', 'active');
  expect(isLocked()).toBe(false);

  await toggle();
  expect(isLocked()).toBe(false);
  moveTo('background');
  expect(isLocked()).toBe(true);
  moveTo('inactive', 'active');
  await settle();
  expect(isLocked()).toBe(false);

  unmount();
  biometricControls.next(false);
  openApp();
  await settle();
  expect(isLocked()).toBe(true);
});

test('ignores the buttons of a system dialog while the app is locked', async () => {
  const showAlert = jest.spyOn(Alert, 'alert').mockImplementation();
  const onPress = jest.fn();
  openApp();
  await toggle();
  showDialog('Log out?', '', [{ text: 'Log out', onPress }]);
  const press = () => showAlert.mock.lastCall?.[2]?.[0]?.onPress?.();
  moveTo('background');
  press();
  expect(onPress).not.toHaveBeenCalled();
  moveTo('active');
  await settle();
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('offers a retry after a failed attempt', async () => {
  openApp();
  await toggle();
  biometricControls.next(false, false);
  moveTo('background', 'active');
  await settle();
  fireEvent.press(tryAgain()!);
  expect(tryAgain()).toBeNull();
  await settle();
  expect(isLocked()).toBe(true);
  fireEvent.press(tryAgain()!);
  await settle();
  expect(isLocked()).toBe(false);
});

test('also locks the app if it was only inactive, but doesn’t open the prompt by itself', async () => {
  openApp();
  await toggle();
  const before = attempts();
  moveTo('inactive', 'active');
  await settle();
  expect([isLocked(), attempts() - before]).toEqual([true, 0]);
  fireEvent.press(tryAgain()!);
  await settle();
  expect(isLocked()).toBe(false);
});

test('stays off without the permission for Face ID', async () => {
  permissionControls.answer('faceId', 'blocked');
  openApp();
  await toggle();
  expect(getSetting('hasScreenLockEnabled')).toBe(false);
});

test('asks for Face ID when the lock is switched on, if the system has no prompt for the permission', async () => {
  jest.spyOn(permissions, 'check').mockResolvedValue('unavailable');
  openApp();
  biometricControls.next(false, true);
  const before = attempts();
  await toggle();
  expect(getSetting('hasScreenLockEnabled')).toBe(false);
  await toggle();
  expect(getSetting('hasScreenLockEnabled')).toBe(true);
  await toggle();
  expect([getSetting('hasScreenLockEnabled'), attempts() - before]).toEqual([false, 2]);
});
