import { act, renderHook } from '@testing-library/react-native';

import { identityService, type Identity } from '@/services/identity';
import { anIdentity } from '@tests/accounts';
import { storeSettings } from '@tests/DataProviders';
import { opened } from '@tests/screenNavigation';

import { useAuthStateMonitor } from '.';

jest.mock('@/navigation/routes', () => jest.requireActual('@tests/screenNavigation'));
const mockShowError = jest.fn();
jest.mock('@/navigation/alerts', () => ({ useAlert: () => ({ error: mockShowError }) }));
jest.useFakeTimers();

jest.spyOn(identityService, 'preload').mockResolvedValue(undefined);
let report: (identity: Identity | null) => void;
jest.spyOn(identityService, 'onChange').mockImplementation(callback => {
  report = callback;
  return () => undefined;
});

const somebody = anIdentity();

const signedIn = { onboardingFinished: true };
const cleared = {};

test.each([
  { reports: [null], settings: signedIn, alerts: 1 },
  { reports: [null, null], settings: signedIn, alerts: 1 },
  { reports: [null, somebody], settings: signedIn, alerts: 0 },
  { reports: [null], settings: { ...signedIn, isManuallyLoggingOut: true }, alerts: 0 },
  { reports: [null], settings: cleared, alerts: 0 },
])('after the reports $reports, with the settings $settings, shows $alerts alerts', async one => {
  opened.length = 0;
  mockShowError.mockClear();
  const app = renderHook(useAuthStateMonitor);
  // As in another tab, whose changes are stored, but not drawn here.
  storeSettings(one.settings);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  one.reports.forEach(identity => report(identity));
  act(() => jest.advanceTimersByTime(400));
  expect(mockShowError).toHaveBeenCalledTimes(one.alerts);
  expect(opened).toEqual(one.alerts ? [['goToLogin', 'session_expired', true]] : []);
  app.unmount();
});
