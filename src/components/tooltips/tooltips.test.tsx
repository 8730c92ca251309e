import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';

import { initI18n } from '@/core/texts';

import { FullScreenTapHandlerProvider } from './FullScreenTapHandler';
import { popoverPlace } from './LegacyTooltip';
import { Tooltip } from './Tooltip';

beforeAll(() => initI18n());
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** In steps, because each render may start the next timer. */
const pass = (ms: number) => {
  for (let passed = 0; passed < ms; passed += 50) act(() => void jest.advanceTimersByTime(50));
};

const calls = jest.fn();
const show = (props: Partial<ComponentProps<typeof Tooltip>>) => {
  calls.mockClear();
  render(
    <FullScreenTapHandlerProvider>
      <Text>Screen</Text>
      <Tooltip onPress={() => calls('press')} onDismiss={() => calls('dismiss')} {...props}>
        <Text>Hint</Text>
      </Tooltip>
    </FullScreenTapHandlerProvider>,
  );
  pass(500);
};

describe('Tooltip', () => {
  test('calls `onPress` at once or, if it is animated, after it has faded out', () => {
    show({});
    fireEvent.press(screen.getByText('Continue'));
    expect(calls.mock.calls).toEqual([['press']]);

    show({ animated: true });
    fireEvent.press(screen.getByText('Continue'));
    pass(100);
    fireEvent.press(screen.getByText('Continue'));
    expect(calls).not.toHaveBeenCalled();
    pass(1000);
    expect(calls.mock.calls).toEqual([['press'], ['dismiss']]);
  });

  test('can be closed by a tap anywhere', () => {
    show({ closeOnAnyTap: true });
    fireEvent.press(screen.getByTestId('tap_catcher'));
    expect(calls.mock.calls).toEqual([['press']]);
    expect(screen.queryByTestId('tap_catcher')).toBeNull();
  });
});

test.each([
  ['left of the middle', 100, 200, { left: expect.closeTo(26) }],
  ['right of the middle', 300, 200, { right: expect.closeTo(26) }],
  ['too wide for the screen', 100, 380, { left: 26, right: 26 }],
])('a popover %s stays on the screen', (_, x, width, place) => {
  expect(popoverPlace({ x, w: 20 }, width, 390)).toEqual(place);
});
