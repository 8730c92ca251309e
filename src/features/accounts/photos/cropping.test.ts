import { centred, fill, keepFilled, toRegion, type Placement } from './cropping';

const frame = { width: 300, height: 300 };
const wide = { width: 1200, height: 600 };
const tall = { width: 600, height: 1200 };

test.each<[string, typeof wide, Partial<Placement>, object]>([
  ['the middle', wide, {}, { originX: 300, originY: 0, width: 600, height: 600 }],
  ['the middle', tall, {}, { originX: 0, originY: 300, width: 600, height: 600 }],
  ['the left edge', wide, { x: 150 }, { originX: 0, originY: 0, width: 600, height: 600 }],
  ['half of it', wide, { zoom: 2 }, { originX: 450, originY: 150, width: 300, height: 300 }],
  ['no more than there is', wide, { x: 999 }, { originX: 0, originY: 0, width: 600, height: 600 }],
])('the frame shows %s of %j at %j', (_, photo, placement, region) => {
  expect(toRegion(photo, frame, { ...centred, ...placement })).toEqual(region);
});

test.each<[Partial<Placement>, Partial<Placement>]>([
  [
    { x: 400, y: 10 },
    { x: 150, y: 0 },
  ],
  [
    { x: -400, y: -10, zoom: 2 },
    { x: -400, y: -10, zoom: 2 },
  ],
  [{ zoom: 0.2 }, { zoom: 1 }],
  [{ zoom: 50 }, { zoom: 5 }],
])('a photo that is released at %j moves to %j', (placement, rest) => {
  expect(keepFilled(fill(wide, frame), frame, { ...centred, ...placement })).toEqual({
    ...centred,
    ...rest,
  });
});
