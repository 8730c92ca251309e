import { act, renderHook } from '@testing-library/react-native';

import { UserApi } from '@/core/api';
import { storedTexts, wipeDevice } from '@tests/device';

import {
  clearSettings,
  getItem,
  getSetting,
  loadSettings,
  SettingsProvider,
  usePersistedState,
  usePromise,
  useSettings,
} from '.';

jest.mock('@/core/logging', () => ({ logError: jest.fn() }));

let mockOtherTab: (key: string) => void;
jest.mock('@/services/storage/otherTabs', () => ({
  onOtherTabsChange: (_: string, listener: typeof mockOtherTab) => {
    mockOtherTab = listener;
    return () => undefined;
  },
}));

const updateSettings = jest.spyOn(UserApi, 'updateSettings').mockResolvedValue({});
const texts = storedTexts('twained-settings-storage');

beforeEach(() => {
  wipeDevice();
  updateSettings.mockClear();
});

const render = () => renderHook(useSettings, { wrapper: SettingsProvider }).result;

test('keeps settings after a restart, and sends some of them to the service', async () => {
  const { current } = render();
  await act(async () => {
    await current.saveSettings({ onboardingFinished: true, isFirstOpen: false });
    // The second save begins before the provider has drawn the first.
    await current.saveSettings({ visitedUsTab: true });
    await current.saveSettings({});
  });
  expect(updateSettings.mock.calls).toEqual([[{ onboardingFinished: true }]]);
  expect(render().current.settings).toMatchObject({
    onboardingFinished: true,
    isFirstOpen: false,
    visitedUsTab: true,
  });
});

test('keeps settings in memory while the disk is full', async () => {
  const disk = jest.spyOn(texts, 'set').mockImplementation(() => {
    throw new Error('No space left on device');
  });
  const result = render();
  await act(() => result.current.saveSettings({ onboardingFinished: true }));
  await act(() => result.current.saveSettings({ visitedUsTab: true }));
  expect(result.current.settings).toMatchObject({ onboardingFinished: true, visitedUsTab: true });

  disk.mockRestore();
  await act(() => result.current.saveSettings({ isFirstOpen: false }));
  expect(texts.get('SETTINGS_KEY')).toContain('"onboardingFinished":true');
});

test('follows other tabs, unless they have signed out', () => {
  const result = render();
  const change = (text: string) =>
    act(() => {
      texts.set('SETTINGS_KEY', text);
      mockOtherTab('SETTINGS_KEY');
    });
  change('{"onboardingFinished":true}');
  expect(result.current.settings).toMatchObject({ onboardingFinished: true, isFirstOpen: true });
  change('{"isFirstOpen":false}');
  expect(result.current.settings).toMatchObject({ onboardingFinished: true, isFirstOpen: true });
});

test('a setting that was removed has its default value after a restart', async () => {
  const result = render();
  await act(() => result.current.saveSettings({ overrideD0: true }));
  await act(() => result.current.saveSettings({ overrideD0: undefined }));
  expect(result.current.settings.overrideD0).toBeUndefined();
  expect(getSetting('overrideD0')).toBe(false);
});

test.each(['', '{"isFirst', 'null'])('ignores the stored text %j', text => {
  texts.set('SETTINGS_KEY', text);
  expect(loadSettings()).toMatchObject({ isFirstOpen: true, previewConversationsOffset: 0 });
});

test('components with the same key get each other’s changes', () => {
  const [one, other] = [0, 1].map(() => renderHook(() => usePersistedState<boolean>('KEY')).result);
  act(() => one!.current[1](true));
  expect([one!.current[0], other!.current[0], getItem('KEY')]).toEqual([true, true, true]);
});

test('clears the plain store even if the settings can’t be cleared', async () => {
  const plain = storedTexts('twained-plain-storage').set('old', 'state');
  texts.set('SETTINGS_KEY', '{}');
  jest.spyOn(texts, 'delete').mockImplementationOnce(() => {
    throw new Error('disk');
  });
  expect(await clearSettings()).toBe(false);
  expect(plain.size).toBe(0);
  expect(await clearSettings()).toBe(true);
  expect(texts.size).toBe(0);
});

test('a promise can be resolved from outside and replaced', async () => {
  const { result } = renderHook(() => usePromise<string>());
  const first = result.current.deferred.current!;
  first.resolve('done');
  expect(await first.promise).toBe('done');
  expect(result.current.reset()).toBe(result.current.deferred.current);
  expect(result.current.deferred.current).not.toBe(first);
});
