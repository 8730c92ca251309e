import { containerMotion } from './AnimatedContainer';
import { scaling } from './ScalingWrapper';

test.each([
  [-900, -100, 2],
  [-200, -50, 1.5],
  [0, 0, 1],
  [300, -300, 1],
  [2000, -1000, 1],
])('at an offset of %d, the content is moved by %d and scaled by %d', (y, translateY, scale) => {
  expect(containerMotion(y)).toEqual({ translateY: expect.closeTo(translateY), scale });
});

test.each([
  [667, 375, 1, 0],
  [812, 375, 1.22, 41.25],
  [640, 360, 0.96, 0],
])(
  'scales a page of %d by %d points by %d, with a margin of %d',
  (height, width, scale, margin) => {
    expect(scaling(height, width)).toEqual({ scale, marginBottom: expect.closeTo(margin) });
  },
);
