import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { getActiveExperiments } from '@/core/analytics';
import { UserApi } from '@/core/api';
import { CrmApi } from '@/core/api/accountApis';
import { clearRequestCache, useCacheClear } from '@/core/cache';
import { isAuthenticated } from '@/core/identity';
import { getItem, ItemKeys, removeItem, setItem } from '@/core/settings';
import { DefaultExperimentsValues, type ExperimentFeatures } from '@/services/experiments';
import { aFailure } from '@tests/builders/failures';
import { changeProfile, DataProviders } from '@tests/DataProviders';
import { wipeDevice } from '@tests/device';
import { reportNetwork } from '@tests/network';

import {
  prefetchExperiments,
  DebugProviders,
  FeaturesProvider,
  generateFeatures,
  useDebugFeatureToggleOverrides,
  useFeatures,
  type Features,
} from '.';

jest.mock('@/core/identity', () => ({ isAuthenticated: jest.fn() }));
jest.mock('@/core/analytics', () => ({ getActiveExperiments: jest.fn() }));

const assign = (experiments: Partial<ExperimentFeatures>) =>
  jest.mocked(getActiveExperiments).mockResolvedValue({
    ...DefaultExperimentsValues,
    hasLocalisation: false,
    ...experiments,
  });
const updateCapabilities = jest.spyOn(UserApi, 'updateCapabilities');
const updateExperiments = jest.spyOn(CrmApi, 'updateExperiments').mockReturnValue();

const sent = () => [...updateCapabilities.mock.calls, ...updateExperiments.mock.calls];

const signIn = (userId: string) => {
  jest.mocked(isAuthenticated).mockReturnValue(userId !== '');
  changeProfile({ userId });
};

const App = ({ children }: { children: ReactNode }) => (
  <DataProviders>
    <FeaturesProvider>
      <DebugProviders>{children}</DebugProviders>
    </FeaturesProvider>
  </DataProviders>
);

let stop = () => undefined as void;

async function start() {
  stop();
  const { result, unmount } = renderHook(
    () => ({
      features: useFeatures(),
      debug: useDebugFeatureToggleOverrides(),
      clearCache: useCacheClear(),
    }),
    { wrapper: App },
  );
  stop = unmount;
  await waitFor(() => expect(result.current.features.experimentsLoading).toBe(false));
  await act(async () => undefined);
  return result;
}

beforeEach(() => {
  wipeDevice();
  jest.clearAllMocks();
  updateCapabilities.mockResolvedValue({});
});

test.each([
  [{}, { hasChallenges: true, hasConnectionMeter: false }],
  [{ isConnectionMeterUntwained: true }, { hasChallenges: false, hasConnectionMeter: false }],
  [{ isConnectionMeterTreatment: true }, { hasChallenges: false, hasConnectionMeter: true }],
  [{ hasBookmarks: true }, { hasBookmarks: true, hasGuidedPacks: false, hasNudges: true }],
])('with the experiments %j, the features are %j', (experiments, expected) =>
  expect(generateFeatures({ ...DefaultExperimentsValues, ...experiments })).toMatchObject(expected),
);

test('prefetched experiments are known at the first render, after a single request', async () => {
  clearRequestCache();
  assign({ hasBookmarks: true });
  await prefetchExperiments();
  stop();
  const drawn: Features[] = [];
  const { unmount } = renderHook(() => void drawn.push(useFeatures()), { wrapper: App });
  stop = unmount;
  await act(async () => undefined);
  expect(drawn[0]).toMatchObject({ hasBookmarks: true, experimentsLoading: false });
  expect(getActiveExperiments).toHaveBeenCalledTimes(1);
});

test('reports each change to the service once, and nothing before the sign-in', async () => {
  assign({ hasBookmarks: true, isConnectionMeterTreatment: true });
  signIn('');
  await start();
  expect(sent()).toEqual([]);

  signIn('ann');
  await start();
  expect(updateExperiments.mock.calls).toEqual([
    [{ bookmarks: 'on', 'connection-meter': 'treatment' }],
  ]);
  // At first, the cached experiments of the last start may be sent.
  await waitFor(() =>
    expect(updateCapabilities).toHaveBeenLastCalledWith(
      expect.objectContaining({ hasConnectionMeter: true, hasChallenges: false }),
    ),
  );

  jest.clearAllMocks();
  await start();
  expect(sent()).toEqual([]);

  assign({});
  await start();
  await waitFor(() => expect(updateExperiments.mock.calls).toEqual([[{}]]));
});

test('retries failed reports when the network is back, but not in a loop', async () => {
  assign({});
  signIn('ann');
  updateCapabilities.mockResolvedValue(aFailure());
  await start();
  const tries = updateCapabilities.mock.calls.length;
  expect(tries).toBeLessThan(3);
  expect(getItem(ItemKeys.reportedFeatures)).toBeNull();

  updateCapabilities.mockResolvedValue({});
  await act(async () => reportNetwork(false));
  await act(async () => reportNetwork(true));
  expect(updateCapabilities).toHaveBeenCalledTimes(tries + 1);
  expect(getItem(ItemKeys.reportedFeatures)).toMatchObject({ hasChallenges: true });
});

test('keeps the features when the cache is cleared, as after an unpairing', async () => {
  clearRequestCache();
  assign({ hasBookmarks: true });
  signIn('ann');
  const result = await start();
  const { features, clearCache } = result.current;
  jest.mocked(getActiveExperiments).mockReturnValue(new Promise(() => undefined));
  act(() => clearCache({ revalidate: true, isSameUser: true }));
  expect(result.current.features).toEqual({ ...features, experimentsLoading: true });
});

test('reports again after another sign-in, but doesn’t replace what another tab has reported', async () => {
  assign({});
  signIn('ann');
  await start();
  jest.clearAllMocks();
  await act(async () => setItem(ItemKeys.reportedFeatures, { hasFeatureOfNewerVersion: true }));
  expect(updateCapabilities).not.toHaveBeenCalled();
  await act(async () => removeItem(ItemKeys.reportedFeatures));
  expect(updateCapabilities).toHaveBeenCalledTimes(1);
});

test('an override changes the features and those that depend on it, but isn’t sent to the service', async () => {
  assign({});
  signIn('ann');
  const result = await start();
  jest.clearAllMocks();
  await act(() => result.current.debug.override('isConnectionMeterTreatment', 1));
  expect(result.current.features).toMatchObject({ hasConnectionMeter: true, hasChallenges: false });
  expect(result.current.debug.features.isConnectionMeterTreatment).toBe(true);
  await act(() => result.current.debug.reset());
  expect(result.current.features).toMatchObject({ hasConnectionMeter: false, hasChallenges: true });
  expect(updateCapabilities).not.toHaveBeenCalled();
});
