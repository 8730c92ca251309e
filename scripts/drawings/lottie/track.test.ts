import { keys, valueAt } from './track';

test('returns the same value for a frame as a player', () => {
  const track = keys<number>([10, 0, 'linear'], [20, 100, 'hold'], [30, 40, 'out'], [40, 0]);
  expect([0, 10, 15, 20, 29, 30, 40, 99].map(frame => Math.round(valueAt(track, frame)))).toEqual([
    0, 0, 50, 100, 100, 40, 0, 0,
  ]);
  expect(valueAt(track, 33)).toBeLessThan(40 * 0.7);
  expect(valueAt(keys<[number, number]>([0, [0, 8], 'linear'], [10, [4, 0]]), 5)).toEqual([
    expect.closeTo(2, 3),
    expect.closeTo(4, 3),
  ]);
});
