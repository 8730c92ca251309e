import { pageAfterSwipe, pageAt, pageOffset, progressOf } from './carouselPlaces';

describe('a carousel of three pages', () => {
  test.each([
    [0, 0, [0, 1, -1]],
    [1.25, 1, [-1.25, -0.25, 0.75]],
    [2.75, 0, [0.25, 1.25, -0.75]],
    [3, 0, [0, 1, -1]],
    [-1, 2, [1, -1, 0]],
  ])('at position %d shows page %d', (position, page, offsets) => {
    expect(pageAt(position, 3)).toBe(page);
    expect(Math.round(progressOf(position, 3)) + 0).toBe(page);
    const turning = [0, 1, 2].map(index => pageOffset(index, position, 3, true));
    expect(turning.map(offset => offset + 0)).toEqual(offsets);
  });

  test('keeps its pages in a row if it doesn’t loop', () => {
    expect([0, 1, 2].map(index => pageOffset(index, 2, 3, false))).toEqual([-2, -1, 0]);
  });

  test.each([
    ['a short way', 0.8, 0, 1],
    ['a third of the way', 1.4, 0, 2],
    ['a flick', 1.1, 2, 2],
    ['a flick back', 0.9, -2, 0],
    ['a flick against the move', 1.2, -2, 1],
    ['a wide swipe', 2.9, 0, 2],
  ])('a swipe from page 1 (%s) ends at the right page', (_, position, velocity, page) => {
    expect(pageAfterSwipe(1, position, velocity)).toBe(page);
  });
});
