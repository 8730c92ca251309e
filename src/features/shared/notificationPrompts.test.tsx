import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { analytics } from '@/core/analytics';
import { getSetting, SettingsProvider } from '@/core/settings';
import { sleep } from '@/lib/utils';
import { permissionControls } from '@/services/permissions';
import { recordedCalls } from '@/services/recording';
import { moveTo } from '@tests/appState';
import { wipeDevice } from '@tests/device';

import { NotificationsButton } from './NotificationPrompts';

const track = jest.spyOn(analytics, 'track').mockResolvedValue();

const settle = () => act(() => sleep(0));
const button = () => screen.queryByRole('button');
const press = async () => {
  fireEvent.press(button()!);
  // Two presses within a short time count as one.
  await act(() => sleep(300));
};
const wentToSettings = () =>
  recordedCalls('permissions').filter(({ operation }) => operation === 'openSettings').length;

const show = async () => {
  render(
    <SettingsProvider>
      <NotificationsButton source="tips" tr="notification-screen.get_notified_cta" />
    </SettingsProvider>,
  );
  await settle();
};

beforeEach(() => {
  wipeDevice();
  track.mockClear();
});

test('is never shown on Android', async () => {
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  await show();
  expect(button()).toBeNull();
  platform.restore();
});

test('isn’t shown again after the user has allowed notifications', async () => {
  await show();
  await press();
  expect(button()).toBeNull();
  expect(track.mock.calls).toEqual([
    ['notifications_request', { source: 'tips' }],
    ['notifications_result', { source: 'tips', granted: 1 }],
  ]);
});

test('opens the system’s settings after a refusal, and notices changes there', async () => {
  await show();
  permissionControls.answer('notifications', 'blocked');
  await press();
  expect(wentToSettings()).toBe(0);
  await press();
  expect(wentToSettings()).toBe(1);
  expect(track).toHaveBeenCalledTimes(2);

  permissionControls.set('notifications', 'granted');
  moveTo('background', 'active');
  await settle();
  expect(button()).toBeNull();
  expect(getSetting('notificationsPermissionsAccepted')).toBe(true);
});
