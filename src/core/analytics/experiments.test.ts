import { logError } from '@/core/logging';
import { experiments } from '@/services/experiments';
import { trackingConsent } from '@/services/permissions';

import { analytics, getActiveExperiments, mapVariantsToFeatures } from '.';

jest.mock('@/core/logging');

jest.mock('@/lib/config', () => ({ ...jest.requireActual<object>('@/lib/config') }));
const build = jest.requireMock<Record<string, string>>('@/lib/config');

jest.spyOn(trackingConsent, 'getStatus').mockResolvedValue('Denied');

test('a feature is only on with the exact variant', () => {
  const features = mapVariantsToFeatures({
    localisation: { value: 'on' },
    'connection-meter': { value: 'treatment' },
    bookmarks: { value: 'off' },
    'guided-packs': {},
  });
  const on = Object.entries(features).filter(([, isOn]) => isOn);
  expect(on.map(([feature]) => feature)).toEqual(['hasLocalisation', 'isConnectionMeterTreatment']);
  expect(Object.keys(features)).toHaveLength(17);
});

test('without keys the app starts and requests no variants', async () => {
  await analytics.init();
  expect(jest.mocked(logError).mock.lastCall?.[0]).toEqual(
    new Error('Cannot initialise analytics, no key found'),
  );
  await expect(getActiveExperiments('ann')).rejects.toThrow('Amplitude is not initialised');

  build.AMPLITUDE_KEY = 'key';
  await analytics.init();
  expect(jest.mocked(logError).mock.lastCall?.[0]).toEqual(
    new Error('Experiments API Key not available'),
  );
  await expect(getActiveExperiments('ann')).rejects.toThrow('Experiments is not initialised');
});

test('keeps the last variants after a restart and if the service fails', async () => {
  build.AMPLITUDE_EXPERIMENT_IOS_KEY = 'key';
  await analytics.init();
  const fetch = jest.spyOn(experiments, 'fetch').mockRejectedValueOnce(new Error('offline'));
  expect(await getActiveExperiments('ann')).toEqual(mapVariantsToFeatures({}));
  expect(logError).toHaveBeenLastCalledWith(
    new Error('offline'),
    'error getting experiments variants',
  );

  const assigned = await getActiveExperiments('ann');
  expect(assigned.hasLocalisation).toBe(true);
  fetch.mockRejectedValueOnce(new Error('offline'));
  expect(await getActiveExperiments('ann')).toEqual(assigned);

  jest.isolateModules(() => {
    const restarted =
      jest.requireActual<typeof import('@/services/experiments')>('@/services/experiments');
    expect(restarted.experiments.all()).toEqual(experiments.all());
  });
});
