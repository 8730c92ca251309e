import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';

import { clearRequestCache, useApiPreload } from '@/core/cache';
import { AlertContentType, AlertProvider } from '@/navigation/alerts';
import type { ConnectionMeterAnswer } from '@contract/progress';
import { DataProviders } from '@tests/DataProviders';

import { useMeterUpdates } from './index';

jest.mock('@/core/logging');

let updates: ReturnType<typeof useMeterUpdates>;

function Caller({ score }: { score?: number }) {
  const current = useMeterUpdates();
  const preload = useApiPreload();
  useEffect(() => {
    updates = current;
    const meter = { userConnectionMeter: { userId: 'ann', score } } as ConnectionMeterAnswer;
    if (score !== undefined) preload('/connectionMeter', meter);
  });
  return null;
}

const Banner = ({ incrementBy }: { incrementBy: number }) => <Text>{`+${incrementBy}`}</Text>;
const contents = {
  [AlertContentType.ConnectionMeter]: Banner,
  [AlertContentType.ConnectionMeterOnboarding]: Banner,
};

async function show(score?: number) {
  clearRequestCache();
  render(
    <DataProviders>
      <AlertProvider contents={contents}>
        <Caller score={score} />
      </AlertProvider>
    </DataProviders>,
  );
  await act(async () => undefined);
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each<[keyof typeof updates & `show${string}`, number | undefined, number, string | undefined]>(
  [
    ['showMeterUpdate', 60, 72, '+12'],
    ['showMeterUpdate', 60, 60, '+0'],
    ['showMeterUpdate', 100, 100, undefined],
    ['showMeterUpdate', undefined, 20, undefined],
    ['showFirstInteractionOnboarding', 100, 100, '+0'],
    ['showFirstInteractionOnboarding', undefined, 20, undefined],
  ],
)('%s from %s to %s shows %s, and what waits for its end goes on', async (name, from, to, text) => {
  await show(from);
  const onHide = jest.fn();
  act(() => updates[name](to, onHide));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryByText(/^\+/)?.props.children).toBe(text);
  act(() => updates.closeOnboarding());
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(onHide.mock.calls).toEqual([[text !== undefined]]);
});
