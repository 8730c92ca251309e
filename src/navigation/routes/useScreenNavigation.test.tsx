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

const names = () => ref.getRootState()?.routes.map(route => route.name);

beforeEach(() => {
  render(
    <NavigationContainer ref={ref}>
      <Stack.Navigator>
        <Stack.Screen name={RouteNames.Tabs} component={Screen} />
        <Stack.Screen name={RouteNames.DailyQuestion} component={Screen} />
        <Stack.Screen name={RouteNames.Settings} component={Settings} />
        <Stack.Screen name={RouteNames.QuizIntro} component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

test('stacks questions, but shows an open quiz again with its new parameters', () => {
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

test('leaves a nested stack from any depth, and nothing when there is nothing to leave', () => {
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

test('shows the entry again that a nested stack holds already', () => {
  act(() => go.goToSettings());
  act(() => go.goToSettingsSwitchLanguage('us'));
  act(() => go.goToAboutYou());
  act(() => go.goToSettingsSwitchLanguage('today'));
  const settings = ref.getRootState()?.routes.at(-1)?.state;
  expect(settings?.routes.map(route => route.name)).toEqual([
    RouteNames.SettingsMain,
    RouteNames.SwitchLanguage,
  ]);
});
