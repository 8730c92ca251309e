import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';

import { stackNavigator } from './stacks';

jest.unmock('@/components/pressing/useHasArrived');

test('ignores presses right after a screen was opened, returned to or replaced', () => {
  jest.useFakeTimers();
  const Stack = stackNavigator();
  const ref = createNavigationContainerRef<ParamListBase>();
  const App = ({ first }: { first: string }) => (
    <NavigationContainer ref={ref}>
      <Stack.Navigator>
        <Stack.Screen key={first} name={first}>
          {() => null}
        </Stack.Screen>
        <Stack.Screen name="Item">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
  const { rerender } = render(<App first="Welcome" />);
  const countShields = () =>
    screen.queryAllByTestId('press_shield', { includeHiddenElements: true }).length;
  const pass = (ms: number) => act(() => void jest.advanceTimersByTime(ms));
  expect(countShields()).toBe(0);

  // The covered screen keeps its shield.
  for (const [move, covered] of [
    [() => ref.navigate('Item'), 1],
    [() => ref.goBack(), 0],
    [() => rerender(<App first="List" />), 0],
  ] as const) {
    act(move);
    pass(400);
    expect(countShields()).toBe(covered + 1);
    pass(100);
    expect(countShields()).toBe(covered);
  }
  jest.useRealTimers();
});
