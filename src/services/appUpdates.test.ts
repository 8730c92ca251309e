import { checkForUpdateAsync, fetchUpdateAsync, reloadAsync } from 'expo-updates';

import { SyncStatus } from './appUpdates';

jest.mock('@/lib/config', () => ({ buildSettings: { UPDATES_URL: 'https://updates.example' } }));
jest.mock('expo-updates', () => ({
  isEnabled: true,
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(),
}));
jest.mock('expo-in-app-updates', () => ({}));

const { appUpdates } = jest.requireActual<typeof import('./appUpdates')>('./appUpdates.native');

afterEach(() => jest.useRealTimers());

test.each([
  [false, 0, SyncStatus.UpToDate, 0],
  [true, 3000, SyncStatus.UpdateInstalled, 1],
  [true, 5000, SyncStatus.UpdateInstalled, 0],
])(
  'restarts the app only if the update is loaded quickly (update: %s, loaded after %d ms)',
  async (isAvailable, ms, status, restarts) => {
    jest.useFakeTimers();
    jest.mocked(reloadAsync).mockClear();
    jest.mocked(checkForUpdateAsync).mockResolvedValue({ isAvailable } as never);
    jest.mocked(fetchUpdateAsync).mockImplementation(async () => {
      jest.advanceTimersByTime(ms);
      return {} as never;
    });
    expect(await appUpdates.sync(4000)).toBe(status);
    expect(reloadAsync).toHaveBeenCalledTimes(restarts);
  },
);
