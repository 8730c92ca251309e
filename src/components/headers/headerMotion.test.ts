import {
  headerOpacity,
  headerTakesTouches,
  pictureHeight,
  pictureShift,
  stickyOpacity,
} from './headerMotion';

it.each([
  [-50, 0, false],
  [0, 0, false],
  [43, 0, false],
  [60, 16 / 36, true],
  [80, 1, true],
  [500, 1, true],
])('at %d the toolbar has opacity %d and takes touches: %s', (y, opacity, touches) => {
  expect(headerOpacity(y, 44, 80)).toBeCloseTo(opacity);
  expect(headerTakesTouches(y)).toBe(touches);
});

it('lets a toolbar that appears later be touched all the same', () => {
  expect(headerOpacity(50, 100, 150)).toBe(0);
  expect(headerTakesTouches(50)).toBe(true);
});

it.each([
  [-500, 442, -221, -221],
  [-100, 321, -100, -100],
  [0, 221, 0, 0],
  [100, 221, 50, 0],
  [221, 221, 110.5, 0],
  [900, 221, 110.5, 0],
])('at %d a picture of 221 is %d high and shifted by %d, without parallax by %d', (...row) => {
  const [y, height, shift, plainShift] = row;
  expect(pictureHeight(y, 221)).toBe(height);
  expect(pictureShift(y, 221, true)).toBeCloseTo(shift);
  expect(pictureShift(y, 221, false)).toBeCloseTo(plainShift);
});

it.each([
  [217, 0],
  [218, 0.5],
  [219, 1],
  [400, 1],
])('at %d the pinned copy has opacity %d', (y, opacity) => {
  expect(stickyOpacity(y, 219)).toBe(opacity);
});
