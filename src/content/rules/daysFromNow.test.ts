import { daysFromNow } from './daysFromNow';

const HOUR = 3_600_000;

test.each([
  [0.5, 0],
  [1, 1],
  [24, 1],
  [25, 2],
  [48, 2],
  [49, 3],
  [-5, 0],
  [-24, -1],
])('%f hours ahead are %i days', (hours, days) => {
  expect(daysFromNow(new Date(hours * HOUR), 0)).toBe(days);
});
