import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { stackNavigator } from '@/navigation/stacks';

import { lazyScreen } from './lazyScreen';

const Stack = stackNavigator();
const Home = () => <Text>Home</Text>;
const Slow = lazyScreen(() => new Promise(() => undefined));

const Inner = stackNavigator();
const SlowStack = () => (
  <Inner.Navigator>
    <Inner.Screen name="First" component={Slow} />
  </Inner.Navigator>
);

const open = async (...routes: { name: string }[]) => {
  render(
    <NavigationContainer initialState={{ routes }}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Home} />
        <Stack.Screen name="Slow" component={Slow} />
        <Stack.Screen name="SlowStack" component={SlowStack} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => jest.advanceTimersByTimeAsync(1000));
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each(['Slow', 'SlowStack'])('a screen can be left while it is loading: %s', async name => {
  await open({ name: 'Home' }, { name });
  fireEvent.press(screen.getByTestId('header_button'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryByLabelText('Loading')).toBeNull();
});

test('the first screen of a stack has no back button', async () => {
  await open({ name: 'Slow' });
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  expect(screen.queryByTestId('header_button')).toBeNull();
});
