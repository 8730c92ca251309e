import { getLocales } from 'expo-localization';

import { aLocale } from '@tests/locale';

import {
  extractContainerStyle,
  hashCode,
  promiseTimeout,
  roundToDecimal,
  runLater,
  sleep,
  toStringMap,
  validatePassword,
} from '.';

jest.mock('expo-localization');

test.each([
  [1.005, undefined, 1.01],
  [2.675, 2, 2.68],
  [-1.005, 2, -1.01],
  [1.2345, 3, 1.235],
  [0.1 + 0.2, 4, 0.3],
])('rounds %d to %s places: %d', (x, places, rounded) => {
  expect(roundToDecimal(x, places)).toBe(rounded);
});

test.each([
  ['Abc123', true],
  ['abc123', false],
  ['ABC1234', false],
  ['AbcDef', false],
  ['Ab1', false],
  ['Ab1\nabcdef', false],
  ['Ab1\nabcdeF1', true],
  ['Ébc123', false],
  ['é ü A1a', true],
])('accepts the password %j: %s', (password, passes) => {
  expect(validatePassword(password)).toBe(passes);
});

test('hashes fit 32 bits', () => {
  expect([hashCode(''), hashCode('abc')]).toEqual([0, 96354]);
  const long = hashCode('the quick brown fox jumps over the lazy dog');
  expect(long).toBe(long | 0);
});

test.each([
  ['.', 1234567, '1.234.567'],
  [',', -1234, '-1,234'],
  [',', -123456, '-123,456'],
  [',', 999, '999'],
])('with the separator %j, formats %d as %s', (digitGroupingSeparator, n, text) => {
  jest.mocked(getLocales).mockReturnValue([aLocale({ digitGroupingSeparator })]);
  jest.isolateModules(() => {
    const { formatNumber } = jest.requireActual<typeof import('./texts')>('./texts');
    expect(formatNumber(n)).toBe(text);
  });
});

test('converts missing values to empty texts', () => {
  const record = { name: undefined, partner: null, days: 0, topics: ['a', 'b'], paired: false };
  expect(toStringMap(record)).toEqual({
    name: '',
    partner: '',
    days: '0',
    topics: 'a,b',
    paired: 'false',
  });
});

test('splits a style into one for a container and one for its content', () => {
  expect(extractContainerStyle({ flex: 1, padding: 8, margin: 4, shadowRadius: 2 })).toEqual([
    { flex: 1, margin: 4, shadowRadius: 2 },
    { flex: 1, padding: 8 },
  ]);
});

describe('timers', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('`promiseTimeout` returns the first outcome, or the fallback after the time limit', async () => {
    const late = promiseTimeout(
      sleep(5000).then(() => 'answer'),
      'none',
      'late',
    );
    const failing = promiseTimeout(
      sleep(100).then(() => Promise.reject(new Error('refused'))),
      'none',
      'failing',
    );
    const refused = expect(failing).rejects.toThrow('refused');
    await jest.advanceTimersByTimeAsync(3500);
    expect(await late).toBe('none');
    await refused;
  });

  test('`runLater` can be cancelled during its delay', () => {
    const [first, second] = [jest.fn(), jest.fn()];
    clearTimeout(runLater(first));
    runLater(second, 100);
    jest.advanceTimersByTime(99);
    expect(second).not.toHaveBeenCalled();
    jest.runAllTimers();
    expect(first).not.toHaveBeenCalled();
    expect(second).toHaveBeenCalledTimes(1);
  });
});
