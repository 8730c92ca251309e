import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { initI18n } from '@/core/texts';
import { Colors, Styles } from '@/core/theme';

import { asThrottled, throttled } from '../pressing/throttle';
import { Button } from './Button';
import { extractStyle } from './extractStyle';
import type { ButtonLook } from './extractStyle';
import { HeaderButton } from './HeaderButton';
import { IconButton } from './IconButton';

beforeAll(() => initI18n());
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

describe.each([false, true])('a button (native: %s)', native => {
  test('counts a double tap as one press, even if the first tap rerenders it', () => {
    const presses: number[] = [];
    function Counter() {
      const [count, setCount] = useState(0);
      const press = () => {
        presses.push(count);
        setCount(count + 1);
      };
      return (
        <Button native={native} onPress={press}>
          Send
        </Button>
      );
    }
    render(<Counter />);
    const tap = () => fireEvent.press(screen.getByRole('button', { name: 'Send' }));
    tap();
    wait(100);
    tap();
    wait(300);
    expect(presses).toEqual([0]);
    tap();
    expect(presses).toEqual([0, 1]);
  });

  test.each(['disabled', 'loading'])('ignores presses while %s', flag => {
    const press = jest.fn();
    render(
      <Button native={native} {...{ [flag]: true }} onPress={press}>
        Send
      </Button>,
    );
    const button = screen.getByRole('button', { name: 'Send' });
    fireEvent.press(button);
    expect(button).toBeDisabled();
    expect(press).not.toHaveBeenCalled();
  });
});

test('a control with only an icon has a label, and a switch has the label of its row', () => {
  render(
    <>
      <HeaderButton icon="closeIcon" onPress={jest.fn()} />
      <IconButton toggle={{ toggled: true, onToggle: jest.fn() }}>Reminders</IconButton>
    </>,
  );
  expect(screen.getByLabelText('Close')).toBe(screen.getByTestId('header_button'));
  expect(screen.getByRole('switch', { name: 'Reminders' })).toBeChecked();
});

test('a row is only a button if a press has an effect', () => {
  render(
    <>
      <IconButton secondaryText="ann@example.com">E-mail</IconButton>
      <IconButton onPress={jest.fn()}>Password</IconButton>
    </>,
  );
  expect(screen.getAllByRole('imagebutton')).toHaveLength(1);
  expect(screen.getByRole('imagebutton', { name: 'Password' })).toBeEnabled();
});

describe('the look of a button', () => {
  test.each<[string, ButtonLook, object, string]>([
    ['primary by default', {}, { backgroundColor: Colors.primaryColor }, Colors.light],
    [
      'the first scheme',
      { white: true, green: true },
      { backgroundColor: Colors.tertiaryColor },
      Colors.light,
    ],
    [
      'dark over colours',
      { dark: true, color: 'red', textColor: 'red' },
      { backgroundColor: Colors.dark },
      Colors.light,
    ],
    ['dark without a shadow', { dark: true, transparent: true }, Styles.noShadow, Colors.light],
    [
      'its own look over style',
      { style: { backgroundColor: 'red', margin: 3 } },
      { backgroundColor: Colors.primaryColor, margin: 3 },
      Colors.light,
    ],
    [
      'inline over its own look',
      { inline: 'bg:red h:40' },
      { backgroundColor: 'red', minHeight: 40 },
      Colors.light,
    ],
    [
      'room for the system bar',
      { below: true, short: true },
      { marginBottom: 34, minHeight: 44 },
      Colors.light,
    ],
  ])('has %s', (_, look, container, label) => {
    const style = extractStyle(look, 34);
    expect(style.container).toMatchObject(container);
    expect(style.label).toBe(label);
  });

  test('a disabled button fades its background, but not its label', () => {
    expect(extractStyle({ disabled: true, loading: true, highlight: true }, 0)).toMatchObject({
      container: { backgroundColor: Colors.backgroundColor, opacity: 1 },
      disabledLayer: { backgroundColor: Colors.highlight, opacity: 0.8, position: 'absolute' },
    });
  });
});

test.each([
  ['keeps the last call of a window', throttled, ['a', 'c', 'd']],
  ['drops the rest of a window', asThrottled, ['a', 'd']],
])('%s', (_, throttle, expected) => {
  const calls: string[] = [];
  const call = throttle((name: string) => calls.push(name), 250);
  call('a');
  wait(100);
  call('b');
  call('c');
  wait(500);
  call('d');
  wait(500);
  expect(calls).toEqual(expected);
});

test('drops the second tap of a double tap also if the app was busy after the first', () => {
  jest.useRealTimers();
  const press = jest.fn();
  const call = asThrottled(press, 20);
  call();
  const end = performance.now() + 40;
  while (performance.now() < end);
  call();
  expect(press).toHaveBeenCalledTimes(1);
});
