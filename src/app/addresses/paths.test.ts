import {
  findFocusedRoute,
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';

import { changeProfile } from '@tests/DataProviders';

import { paths } from './paths';
import { fromText, toText } from './storedScreens';

type Config = NonNullable<LinkingOptions<ParamListBase>['config']>;

const config = paths('AppWithDrawer') as Config;

describe('the addresses', () => {
  test.each([
    ['/', 'Today', undefined],
    ['/explore', 'ExploreTab', undefined],
    ['/discuss/bookmarks', 'BookmarksScreen', undefined],
    ['/us?tab=activity', 'Us', { tab: 'activity' }],
    ['/settings', 'SettingsMain', undefined],
    ['/settings/notification-preferences', 'NotificationPreferences', undefined],
    ['/notification-preferences', 'NotificationPreferences', undefined],
    [
      '/daily-question?id=007&source=push&tab=2',
      'DailyQuestion',
      { id: '007', source: 'push', tab: 2 },
    ],
    ['/quiz-results?id=1&isNew=false', 'QuizResults', { id: '1', isNew: false }],
    ['/special-dates', 'AddSpecialDate', undefined],
    ['/terms-and-conditions', 'TermsAndConditions', undefined],
    ['/welcome/reset-password', 'ResetPassword', undefined],
  ])('%s shows %s', (path, name, params) => {
    const state = getStateFromPath(path, config)!;
    const { name: shown, params: given } = findFocusedRoute(state)!;
    expect({ shown, given }).toEqual({ shown: name, given: params });
    expect(getPathFromState(state, config)).toBe(path);
  });

  test('name a photo without the address of its file', () => {
    const photo = { url: 'https://pictures.example/us.jpg', blurHash: 'LKO2?U%2Tw=w' };
    changeProfile({ coupleImg: photo });
    const state = getStateFromPath('/photo-detail?photo=coupleImg', config)!;
    expect(findFocusedRoute(state)!.params).toEqual({ photo });
    expect(getPathFromState(state, config)).toBe('/photo-detail?photo=coupleImg');

    const stored = toText(state);
    expect(stored).not.toContain('pictures.example');
    expect(findFocusedRoute(fromText(stored))!.params).toEqual({ photo });
  });
});

test('opens a nested address above the tabs', () => {
  const [app] = getStateFromPath('/settings/about-you', config)!.routes;
  const [tabs, settings] = app!.state!.routes;
  expect(tabs!.name).toBe('Tabs');
  expect(settings!.state!.routes.map(route => route.name)).toEqual(['SettingsMain', 'AboutYou']);
});
