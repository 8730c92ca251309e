import { isSwipe, leaveTiming, speedAway } from './swipe';

test.each([
  ['a long way', { distance: 150, speed: 0 }, true],
  ['a short way', { distance: 60, speed: 0 }, false],
  ['a quick flick', { distance: 15, speed: 1500 }, true],
  ['a long way, but back again at the end', { distance: 150, speed: -1500 }, false],
])('after %s %j, the dialog closes: %s', (_, { distance, speed }, closes) =>
  expect(isSwipe(distance, speed, 100)).toBe(closes),
);

test('the speed is negative while the finger moves back', () => {
  expect(speedAway({ x: 0, y: 80 }, { x: 30, y: 900 })).toBe(900);
  expect(speedAway({ x: 0, y: -80 }, { x: 0, y: 900 })).toBe(-900);
  expect(speedAway({ x: 0, y: 0 }, { x: 0, y: 900 })).toBe(0);
});

test('a dialog continues at the speed of the finger, but takes no longer than usual', () => {
  const durations = [0, 100, 4000, 90_000].map(speed => leaveTiming(400, speed, 300).duration);
  expect(durations).toEqual([300, 300, 200, 100]);
});
