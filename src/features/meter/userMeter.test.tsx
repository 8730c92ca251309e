import { act, render, screen } from '@testing-library/react-native';

import { DataProviders } from '@tests/DataProviders';

import { UserMeter } from './UserMeter';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['shows a new score', 0, '20%'],
  ['adds an increase only once, although the new score contains it', 20, '20%'],
])('%s', (_, incrementBy, shown) => {
  const meter = (percentage: number) => (
    <UserMeter isUser={false} percentage={percentage} incrementBy={incrementBy} />
  );
  const { rerender } = render(meter(0), { wrapper: DataProviders });
  rerender(meter(20));
  act(() => jest.advanceTimersByTime(5000));
  expect(screen.getByText(shown)).toBeTruthy();
});
