import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';

import { clearRequestCache, useApiPreload } from '@/core/cache';
import { AlertContentType, AlertProvider } from '@/navigation/alerts';
import type { ConnectionMeterReply } from '@contract/progress';
import { DataProviders } from '@tests/DataProviders';

import { ConnectionMeterStatus, meterStatus, useMeterUpdates } from './meter';

jest.mock('@/core/logging');

const { BothLow, UserLow, PartnerLow, BothMax, UserMax, PartnerMax, Medium } =
  ConnectionMeterStatus;

test.each([
  [20, 50, UserLow],
  [20, 20, BothLow],
  [100, 20, PartnerLow],
  [50, 100, PartnerMax],
  [100, 99, UserMax],
  [100, 100, BothMax],
  [33, 99, Medium],
  [0, undefined, Medium],
  [undefined, 100, Medium],
])('user %s, partner %s: %s', (user, partner, status) => {
  expect(meterStatus(user, partner)).toBe(status);
});

let updates: ReturnType<typeof useMeterUpdates>;

function Caller({ score }: { score?: number }) {
  const current = useMeterUpdates();
  const preload = useApiPreload();
  useEffect(() => {
    updates = current;
    const meter = { userConnectionMeter: { userId: 'ann', score } } as ConnectionMeterReply;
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
)('%s from %s to %s shows %s and calls `onHide`', async (name, from, to, text) => {
  await show(from);
  const onHide = jest.fn();
  act(() => updates[name](to, onHide));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryByText(/^\+/)?.props.children).toBe(text);
  act(() => updates.closeOnboarding());
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(onHide.mock.calls).toEqual([[text !== undefined]]);
});
