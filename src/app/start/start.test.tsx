import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { analytics } from '@/core/analytics';
import { appUpdates } from '@/services/appUpdates';
import { experiments } from '@/services/experiments';
import { storeSettings } from '@tests/DataProviders';
import { storedTexts, wipeDevice } from '@tests/device';
import { reportNetwork } from '@tests/network';

import { App } from '../App';

const never = () => new Promise<never>(() => undefined);
const fail = () => Promise.reject(new Error('out of order'));
const after = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  wipeDevice();
  // Nobody is signed in here. Without this flag the app would ask the user to sign in again.
  storeSettings({ onboardingFinished: true, isManuallyLoggingOut: true });
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('renders nothing if the system launches the app in the background', () => {
  render(<App isHeadless />);
  expect(screen.toJSON()).toBeNull();
});

const breakServices = (service: () => Promise<never>) => () => {
  jest.spyOn(appUpdates, 'sync').mockImplementation(service);
  jest.spyOn(analytics, 'init').mockImplementation(service);
  jest.spyOn(experiments, 'fetch').mockImplementation(service);
};

const stores = [
  'twained-settings-storage',
  'twained-redux-storage',
  'twained-user-storage-v1',
  'twained-plain-storage',
];

function breakTexts() {
  storedTexts('twained-redux-storage').set('-progress-reducer-', '{"version":');
  storedTexts('twained-user-storage-v1').set('$format', '1');
  storedTexts('twained-user-storage-v1').set('amplitude-experiments', '{"has');
}

function fillDisk() {
  const full = () => {
    throw new Error('No space left on device');
  };
  stores.forEach(id => jest.spyOn(storedTexts(id), 'set').mockImplementation(full));
}

test.each([
  ['every service fails', breakServices(fail)],
  ['no service answers', breakServices(never)],
  ['there is no network', () => reportNetwork(false)],
  ['stored texts are broken', breakTexts],
  ['the disk is full', fillDisk],
])('the app can be used although %s', async (_, spoil) => {
  spoil();
  render(<App />);
  // Two waits of four seconds, one after the other, and the splash.
  for (const wait of [4000, 4000, 3200, 500]) await after(wait);

  fireEvent.press(screen.getByText('Explore'));
  await after(500);
  expect(screen.getByText('Search for a relationship topic')).toBeTruthy();
  reportNetwork(true);
});
