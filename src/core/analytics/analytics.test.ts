import { renderHook } from '@testing-library/react-native';

import { type TrackingConsent, trackingConsent } from '@/services/permissions';
import { recordedCalls } from '@/services/recording';

import {
  analytics,
  usageAnalytics,
  followEvents,
  useTrackClose,
  useTrackOnVisible,
  useTrackOpenOnData,
} from '.';

jest.mock('@/lib/config', () => ({
  ...jest.requireActual<object>('@/lib/config'),
  AMPLITUDE_KEY: 'key',
  AMPLITUDE_EXPERIMENT_IOS_KEY: 'key',
}));

const getStatus = jest.spyOn(trackingConsent, 'getStatus');
getStatus.mockResolvedValue('NotAsked');

/** The calls to the services that `act` causes, as "service.operation" with the arguments. */
const calls = async (act: () => unknown) => {
  const before = recordedCalls().length;
  await act();
  return recordedCalls()
    .slice(before)
    .map(({ service, operation, inputs }) => [`${service}.${operation}`, ...inputs]);
};

test('before product analytics has started, only the other services get events', async () => {
  expect(await calls(() => analytics.screenView('Today'))).toEqual([
    ['usageAnalytics.logScreenView', { screen_name: 'Today' }],
  ]);
});

describe('after the start', () => {
  beforeAll(() => analytics.init());

  test('sends events to product analytics, the breadcrumbs and the subscribers', async () => {
    const follower = jest.fn();
    const end = followEvents(follower);
    expect(await calls(() => analytics.track('error_shown'))).toEqual([
      ['productAnalytics.logEvent', 'error_shown', {}],
      ['crashReporting.leaveBreadcrumb', 'error_shown', {}],
    ]);
    await analytics.track('signup_completed', { method: 'email' });
    await analytics.screenView('Today');
    end();
    await analytics.track('login_completed');
    expect(follower.mock.calls).toEqual([
      ['error_shown', '{}'],
      ['signup_completed', '{"method":"email"}'],
      ['screen_view', 'Today'],
    ]);
  });

  test('skips some screens in product analytics, and renames others', async () => {
    expect(await calls(() => analytics.screenView('Quiz'))).toEqual([
      ['usageAnalytics.logScreenView', { screen_name: 'Quiz' }],
    ]);
    const [first] = await calls(() => analytics.screenView('Explore', { customName: 'Experts' }));
    const event = { name: 'Experts', customName: 'Experts' };
    expect(first).toEqual(['productAnalytics.logEvent', 'screen_view', event]);
  });

  test('identifies the user to all services, and removes the user from all', async () => {
    expect(await calls(() => analytics.identify('ann'))).toEqual([
      ['productAnalytics.setUserId', 'ann'],
      ['usageAnalytics.setUserId', 'ann'],
      ['appEvents.setUserId', 'ann'],
    ]);
    expect(await calls(() => analytics.setUserProperties({ days: 3, partner: null }))).toEqual(
      expect.arrayContaining([
        ['productAnalytics.setUserProperties', { days: 3, partner: null }],
        ['productAnalytics.uploadEvents'],
        ['usageAnalytics.setUserProperties', { days: '3', partner: '' }],
      ]),
    );
    expect(await calls(() => analytics.reset())).toEqual([
      ['productAnalytics.setUserId', null],
      ['productAnalytics.clearUserProperties'],
      ['productAnalytics.regenerateDeviceId'],
      ['appEvents.clearUserId'],
      ['usageAnalytics.setUserId', null],
      ['usageAnalytics.resetData'],
    ]);
  });

  test('collects usage data only with the user’s consent', async () => {
    const collection = async (status: TrackingConsent) => {
      getStatus.mockResolvedValue(status);
      return (await calls(usageAnalytics.init)).map(([, isEnabled]) => isEnabled);
    };
    expect(await collection('NotAsked')).toEqual([false]);
    expect(await collection('Authorized')).toEqual([true]);
    expect(await collection('Denied')).toEqual([]);
  });
});

const tracked = async (act: () => unknown) =>
  (await calls(act))
    .filter(([operation]) => operation === 'productAnalytics.logEvent')
    .map(([, ...event]) => event);

test('tracks data when it is first there and after each change', async () => {
  const data = [null, { id: 1 }, { id: 1 }, null, { id: 1 }, { id: 2 }];
  const events = await tracked(() => {
    const { rerender } = renderHook(
      ({ index }: { index: number }) => useTrackOpenOnData('opened', data[index]),
      { initialProps: { index: 0 } },
    );
    data.forEach((_, index) => rerender({ index }));
  });
  expect(events).toEqual([1, 1, 2].map(id => ['opened', { id }]));
});

test('tracks a screen whenever it becomes visible, and when it is closed', async () => {
  const events = await tracked(() => {
    const { rerender, unmount } = renderHook(
      ({ visible }: { visible: boolean }) => {
        useTrackOnVisible(visible, 'Sheet');
        useTrackClose(() => ({ name: 'closed', event: { visible } }));
        useTrackClose(() => undefined);
      },
      { initialProps: { visible: true } },
    );
    [true, false, true].forEach(visible => rerender({ visible }));
    unmount();
  });
  expect(events).toEqual([
    ['screen_view', { name: 'Sheet' }],
    ['screen_view', { name: 'Sheet' }],
    ['closed', { visible: true }],
  ]);
});
