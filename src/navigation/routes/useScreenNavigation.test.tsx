import {
  NavigationContainer,
  createNavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';

import { RouteNames, useScreenNavigation, type ScreenNavigation } from './index';

const ref = createNavigationContainerRef<ParamListBase>();
const Root = createStackNavigator();
const Stack = createStackNavigator();
const Inner = createStackNavigator();

let go: ScreenNavigation;
const Screen = () => {
  const navigation = useScreenNavigation();
  // The screen on top runs its effect last, so `go` is what that screen would use.
  useEffect(() => {
    go = navigation;
  });
  return null;
};

const Settings = () => (
  <Inner.Navigator>
    <Inner.Screen name={RouteNames.SettingsMain} component={Screen} />
    <Inner.Screen name={RouteNames.SwitchLanguage} component={Screen} />
    <Inner.Screen name={RouteNames.AboutYou} component={Screen} />
  </Inner.Navigator>
);

const App = () => (
  <Stack.Navigator>
    <Stack.Screen name={RouteNames.Tabs} component={Screen} />
    <Stack.Screen name={RouteNames.DailyQuestion} component={Screen} />
    <Stack.Screen name={RouteNames.Settings} component={Settings} />
    <Stack.Screen name={RouteNames.QuizIntro} component={Screen} />
  </Stack.Navigator>
);

const appState = () => ref.getRootState()?.routes[0]?.state;
const names = () => appState()?.routes.map(route => route.name);
const namesInSettings = () =>
  appState()
    ?.routes.at(-1)
    ?.state?.routes.map(route => route.name);

beforeEach(() => {
  render(
    <NavigationContainer ref={ref}>
      <Root.Navigator>
        <Root.Screen name={RouteNames.App} component={App} />
        <Root.Screen name={RouteNames.PrivacyPolicy} component={Screen} />
      </Root.Navigator>
    </NavigationContainer>,
  );
});

test('adds a screen for each question, but returns to an open quiz with its new parameters', () => {
  act(() => go.goToQuestion('one'));
  act(() => go.goToQuestion('two'));
  expect(names()).toEqual([RouteNames.Tabs, RouteNames.DailyQuestion, RouteNames.DailyQuestion]);

  act(() => go.dismiss());
  act(() => go.goToQuizIntro('a'));
  act(() => go.goToQuestion('three'));
  act(() => go.goToQuizIntro('b'));
  expect(names()).toEqual([RouteNames.Tabs, RouteNames.QuizIntro]);
  expect(ref.getCurrentRoute()?.params).toMatchObject({ id: 'b' });
});

test('leaves a nested stack from any depth', () => {
  act(() => go.goToSettings());
  act(() => go.goToSwitchLanguage());
  act(() => go.goToAboutYou());
  act(() => go.dismiss());
  expect(ref.getCurrentRoute()?.name).toBe(RouteNames.SettingsMain);

  act(() => go.goToSwitchLanguage());
  act(() => go.dismissStack());
  expect(names()).toEqual([RouteNames.Tabs]);

  act(() => go.dismissAll());
  expect(names()).toEqual([RouteNames.Tabs]);
});

test('late calls don’t close the screen that the user has opened since', () => {
  act(() => go.goToSettings());
  act(() => go.goToAboutYou());
  const late = go;
  act(() => go.goBack());
  act(() => go.goToSwitchLanguage());
  for (const leave of [late.goBack, late.pop, late.dismiss, late.dismissStack]) act(leave);
  expect(namesInSettings()).toEqual([RouteNames.SettingsMain, RouteNames.SwitchLanguage]);
});

test('opens each screen above a legal page', () => {
  const inApp = go;
  for (const open of [inApp.goToQuestion, inApp.goToQuizIntro]) {
    act(() => go.goToPrivacy());
    expect(ref.getCurrentRoute()?.name).toBe(RouteNames.PrivacyPolicy);
    act(() => open('one'));
    expect(ref.getCurrentRoute()?.params).toMatchObject({ id: 'one' });
  }
  expect(names()).toEqual([RouteNames.Tabs, RouteNames.DailyQuestion, RouteNames.QuizIntro]);
});

test('returns to an open screen of a nested stack, above its first screen', () => {
  act(() => go.goToSettingsSwitchLanguage('link'));
  expect(namesInSettings()).toEqual([RouteNames.SettingsMain, RouteNames.SwitchLanguage]);
  act(() => go.dismissStack());

  act(() => go.goToSettings());
  act(() => go.goToSettingsSwitchLanguage('us'));
  act(() => go.goToAboutYou());
  act(() => go.goToSettingsSwitchLanguage('today'));
  expect(namesInSettings()).toEqual([RouteNames.SettingsMain, RouteNames.SwitchLanguage]);
});
