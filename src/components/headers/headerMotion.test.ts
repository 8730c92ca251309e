import {
  frameShift,
  headerOpacity,
  headerTakesTouches,
  pictureHeight,
  pictureShift,
  stickyOpacity,
} from './headerMotion';

test.each([
  [-50, 0, false],
  [0, 0, false],
  [43, 0, false],
  [60, 16 / 36, true],
  [80, 1, true],
  [500, 1, true],
])(
  'at an offset of %d, the toolbar has the opacity %d and handles touches: %s',
  (y, opacity, touches) => {
    expect(headerOpacity(y, 44, 80)).toBeCloseTo(opacity);
    expect(headerTakesTouches(y, 44)).toBe(touches);
  },
);

test('a toolbar that appears later doesn’t block touches before', () => {
  expect(headerOpacity(50, 100, 150)).toBe(0);
  expect(headerTakesTouches(50, 100)).toBe(false);
  expect(headerTakesTouches(110, 100)).toBe(true);
});

test.each([
  [-500, 442, -221, 0],
  [-100, 321, -100, 0],
  [0, 221, 0, 0],
  [100, 221, 0, 50],
  [900, 221, 0, 110.5],
])(
  'at an offset of %d, a picture of 221 points is %d high, its frame is moved by %d and the picture by %d',
  (...row) => {
    const [y, height, frame, picture] = row;
    expect(pictureHeight(y, 221)).toBe(height);
    expect([frameShift(y, 221), pictureShift(y, 221)]).toEqual([frame, picture]);
  },
);

test.each([
  [217, 0],
  [218, 0.5],
  [219, 1],
  [400, 1],
])('at an offset of %d, the pinned copy has the opacity %d', (y, opacity) => {
  expect(stickyOpacity(y, 219)).toBe(opacity);
});
