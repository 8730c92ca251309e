import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { sleep } from '@/lib/utils';

import { backgroundPart, lazyPart, loadAtOnce, loadInTurn, loadParts } from '.';

afterEach(() => jest.useRealTimers());

const Greeting = ({ name }: { name: string }) => <Text>Hello {name}</Text>;

test('retries until the code of a part is loaded', async () => {
  jest.useFakeTimers();
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(Greeting);
  const Part = lazyPart<{ name: string }>(load, () => <Text>…</Text>);
  render(<Part name="Ann" />);
  await act(async () => undefined);
  expect(screen.getByText('…')).toBeTruthy();

  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.getByText('Hello Ann')).toBeTruthy();
});

test('a preloaded part is rendered at once and never loaded again', async () => {
  const load = jest.fn().mockResolvedValue(Greeting);
  const Part = lazyPart<{ name: string }>(load);
  await loadParts();
  await loadParts();
  render(<Part name="Ben" />);
  expect(screen.getByText('Hello Ben')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(1);
});

test('loads code one after the other, even if one fails', async () => {
  const steps: string[] = [];
  const load = (name: string) => async () => {
    steps.push(`${name} begins`);
    await undefined;
    steps.push(`${name} ends`);
  };
  const failure = loadInTurn(() => Promise.reject(new Error('offline')));
  const others = [loadInTurn(load('first')), loadInTurn(load('second'))];
  await expect(failure).rejects.toThrow('offline');
  await Promise.all(others);
  expect(steps).toEqual(['first begins', 'first ends', 'second begins', 'second ends']);
});

test('code that the user waits for comes before all that is still in the queue', async () => {
  const steps: string[] = [];
  const load = (name: string) => async () => void steps.push(name);
  let finish = () => {};
  const first = loadInTurn(() => new Promise<void>(resolve => (finish = resolve)));
  const second = loadInTurn(load('queued'));
  await sleep(0);
  const opened = loadAtOnce(() => sleep(5).then(load('opened')));
  finish();
  await Promise.all([first, second, opened]);
  expect(steps).toEqual(['opened', 'queued']);
});

test('on phones no part waits for what the user waits for, such as a slow reply', async () => {
  let reply = () => {};
  const replied = loadAtOnce(() => new Promise<void>(resolve => (reply = resolve)));
  const Part = backgroundPart<{ name: string }>(async () => Greeting);
  render(<Part name="Ann" />);
  expect(await screen.findByText('Hello Ann')).toBeTruthy();
  reply();
  await replied;
});
