import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { FeatureOverrides } from '@/core/toggles';
import { customerMessaging } from '@/services/customerMessaging';
import { permissions } from '@/services/permissions';
import { wipeDevice } from '@tests/device';
import { renderScreen } from '@tests/renderScreen';

import { EnableNotifications } from './EnableNotifications';

jest.mock('@/core/logging');

const next = jest.fn();
const request = jest.spyOn(permissions, 'request');
const subscribe = jest.spyOn(customerMessaging, 'setPushSubscription');

const press = (label: string) => fireEvent.press(screen.getByText(label));

async function open(features: FeatureOverrides = {}) {
  renderScreen(() => <EnableNotifications next={next} />, undefined, { features });
  await screen.findByText('Never Miss Out');
}

beforeEach(() => {
  wipeDevice();
  jest.clearAllMocks();
});

test.each([
  ['allowed', async () => 'granted' as const, [['optedin']]],
  ['refused', async () => 'blocked' as const, []],
  ['failed', () => Promise.reject(new Error('no dialog')), []],
])('continues once after a request that was %s', async (_, answer, subscriptions) => {
  request.mockImplementation(answer);
  await open();
  press('Yes please');
  press('Yes please');
  await waitFor(() => expect(next).toHaveBeenCalled());
  expect(next).toHaveBeenCalledTimes(1);
  expect(request).toHaveBeenCalledTimes(1);
  expect(subscribe.mock.calls).toEqual(subscriptions);
});

test.each([
  ['No, thanks', 0],
  ['Allow notifications', 1],
])('asks for confirmation when the user skips notifications: %s', async (answer, requests) => {
  request.mockResolvedValue('granted');
  await open({ hasConfirmationOnSkippingNotifications: true });
  press('Skip');
  await screen.findByText('Are you sure?');
  expect(next).not.toHaveBeenCalled();
  press(answer);
  await waitFor(() => expect(next).toHaveBeenCalledTimes(1));
  expect(request).toHaveBeenCalledTimes(requests);
  await waitFor(() => expect(screen.queryByText('Are you sure?')).toBeNull());
});
