import { act, render } from '@testing-library/react-native';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';

import { ProfileApi } from '@/core/api';
import { updateProfile } from '@/core/profile/changeProfile';
import { SettingsProvider } from '@/core/settings';
import { store } from '@/core/store';
import { changeLanguage, getCurrentLocale } from '@/core/texts';
import { FeaturesContext } from '@/core/toggles';
import { SupportedLanguages } from '@contract/profile';
import { someFeatures } from '@tests/DataProviders';
import { aLocale } from '@tests/locale';

import { LanguageBootstrap } from './LanguageBootstrap';

const { English, German, French } = SupportedLanguages;
const updateLocale = jest.spyOn(ProfileApi, 'updateLocale').mockResolvedValue({});
beforeEach(() => updateLocale.mockClear());
afterEach(() => jest.replaceProperty(Platform, 'OS', 'ios'));

const start = (hasLocalisation = true) =>
  render(
    <Provider store={store}>
      <SettingsProvider>
        <FeaturesContext.Provider value={someFeatures({ hasLocalisation })}>
          <LanguageBootstrap>{null}</LanguageBootstrap>
        </FeaturesContext.Provider>
      </SettingsProvider>
    </Provider>,
  );

const onDevice = (os: 'ios' | 'android', languageCode: string) => {
  jest.replaceProperty(Platform, 'OS', os);
  jest.mocked(getLocales).mockReturnValue([aLocale({ languageCode })]);
};

const profileSpeaks = (languageTag?: SupportedLanguages) =>
  updateProfile({ locale: languageTag && { languageTag } });

test.each([
  ['ios', 'en', French, English, [[English]]],
  ['ios', 'fr', French, French, []],
  ['android', 'en', French, French, []],
  ['android', 'de', undefined, German, []],
] as const)(
  'on %s with the device in %s and the profile in %s, the language is %s',
  async (os, device, profile, spoken, reported) => {
    // The app sets the language in the same way before it mounts.
    await act(() => changeLanguage(profile ?? English));
    onDevice(os, device);
    await profileSpeaks(profile);
    start();
    await act(async () => undefined);
    expect(getCurrentLocale()).toBe(spoken);
    expect(updateLocale.mock.calls).toEqual(reported);
  },
);

test('changes the language with the profile, unless localisation is off', async () => {
  onDevice('android', 'en');
  await profileSpeaks(English);
  const { unmount } = start();
  await act(() => profileSpeaks(German));
  expect(getCurrentLocale()).toBe(German);
  unmount();

  start(false);
  await act(() => profileSpeaks(French));
  expect(getCurrentLocale()).toBe(German);
});
