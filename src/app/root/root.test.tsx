import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';

import { analytics } from '@/core/analytics';
import { getItem, ItemKeys, setItem, SettingsProvider } from '@/core/settings';
import { sleep } from '@/lib/utils';
import { stackNavigator } from '@/navigation/stacks';
import { restart as actualRestart } from '@/services/restart';
import { storedTexts } from '@tests/device';

import { NavigationRoot } from './NavigationRoot';

jest.mock('@/services/restart', () => ({ restart: jest.fn(async () => undefined) }));

const restart = jest.mocked(actualRestart);
const Stack = stackNavigator();
let navigation: NavigationProp<ParamListBase>;

function Screen() {
  const current = useNavigation<NavigationProp<ParamListBase>>();
  useEffect(() => {
    navigation = current;
  });
  return null;
}

/** Renders its screen late, as the app does when its code comes over a network. */
function LateStack() {
  const [isLoaded, setLoaded] = useState(false);
  useEffect(() => void sleep(0).then(() => setLoaded(true)), []);
  return isLoaded ? (
    <Stack.Navigator>
      <Stack.Screen name="Today" component={Screen} />
      <Stack.Screen name="PhotoDetail" component={Screen} />
    </Stack.Navigator>
  ) : null;
}

test('reports each screen but the first, without photos and pairing codes', async () => {
  const screenView = jest.spyOn(analytics, 'screenView');
  render(
    <NavigationRoot>
      <Stack.Navigator>
        <Stack.Screen name="AppWithDrawer" component={LateStack} />
      </Stack.Navigator>
    </NavigationRoot>,
  );
  await act(() => sleep(1));
  expect(screenView).not.toHaveBeenCalled();

  const photo = { url: 'https://pictures.example/us.jpg' };
  act(() => navigation.navigate('PhotoDetail', { photo, pairingCode: 'ABC-123', source: 'us' }));
  act(() => navigation.setParams({ source: 'profile' }));
  expect(screenView.mock.calls).toEqual([['PhotoDetail', { source: 'us' }]]);
});

test('clears more each time that the app fails to render, and last what only this device has', () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const cache = storedTexts('twained-user-storage-v1');
  cache.set('$format', '1').set('today', '"what made it fail"');
  const profile = storedTexts('twained-redux-storage').set('-progress-reducer-', '{}');
  setItem(ItemKeys.unsentMessages, { shape: 'of another version' });
  const Broken = () => {
    throw new Error('broken');
  };
  render(
    <SettingsProvider>
      <NavigationRoot>
        <Broken />
      </NavigationRoot>
    </SettingsProvider>,
  );
  fireEvent.press(screen.getByText('Try again'));
  expect(cache.has('today')).toBe(false);
  expect([restart.mock.calls.length, profile.size]).toEqual([1, 1]);
  fireEvent.press(screen.getByText('Try again'));
  expect([restart.mock.calls.length, profile.size]).toEqual([2, 0]);
  expect(getItem(ItemKeys.unsentMessages)).not.toBeNull();
  fireEvent.press(screen.getByText('Try again'));
  expect(getItem(ItemKeys.unsentMessages)).toBeNull();
});
