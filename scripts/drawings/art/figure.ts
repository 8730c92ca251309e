import { halfHeart } from './forms';
import { hand, type HandShape } from './hands';
import { head, type Mood } from './heads';
import { fill, group, line, type Node, type Placing } from './node';
import type { Clothes, Partner } from './partners';

export interface Arm {
  /** One curve, from the shoulder to the wrist. */
  d: string;
  hand?: { shape: HandShape; at?: [x: number, y: number]; rotate?: number };
  /** Drawn behind the body. */
  behind?: boolean;
  /** What the hand holds, drawn between arm and fingers. */
  holds?: Node;
}

export interface Pose {
  mood?: Mood;
  /** Where the face looks: -1 left, 1 right. */
  turn?: number;
  tilt?: number;
  /** The centre of the face. */
  headAt?: [x: number, y: number];
  arms?: Arm[];
  wears?: Clothes;
}

const SLEEVE = 58;
const HEAD: [number, number] = [92, -64];

/** The last stretch of a curve, carried on a little: there the cuff shows. */
function cuffOf(d: string) {
  const [x1 = 0, y1 = 0, x2 = 0, y2 = 0] = (d.match(/-?[\d.]+/g) ?? []).map(Number).slice(-4);
  const length = Math.hypot(x2 - x1, y2 - y1);
  const [dx, dy] = [(x2 - x1) / length, (y2 - y1) / length];
  return {
    wrist: [x2 + dx * 22, y2 + dy * 22] as [number, number],
    d: `M${x2} ${y2}L${x2 + dx * 9} ${y2 + dy * 9}`,
  };
}

export function arm(
  partner: Partner,
  { cloth, fold }: Clothes,
  { d, hand: end, holds }: Arm,
): Node {
  const cuff = cuffOf(d);
  return group([
    group([line(d, fold, SLEEVE)], { at: [0, 9] }),
    line(cuff.d, fold, SLEEVE - 6),
    line(d, cloth, SLEEVE),
    ...(holds ? [holds] : []),
    ...(end
      ? [group([hand(partner, end.shape)], { at: end.at ?? cuff.wrist, rotate: end.rotate ?? 0 })]
      : []),
  ]);
}

/** The bare half of a heart with neck and collar. */
export function torso(partner: Partner, { headAt = HEAD, tilt = 0, wears }: Pose): Node[] {
  const { cloth, fold, trim } = wears ?? partner.clothes;
  // The neck leans as the head does, and ends on the shoulder's curve.
  const neck = headAt[0] - tilt * 1.3;
  const top = (143 - neck) ** 2 / 317 + 5;
  return [
    fill(halfHeart('right', 0, 0, 420), cloth),
    ...(partner.striped ? [fill(stripe(56, 13) + stripe(88, 13), trim)] : []),
    line(`M${headAt[0]} ${headAt[1] + 20}L${neck} ${top}`, partner.shade, 40),
    line(`M${neck - 43} ${top + 6}Q${neck} ${top + 26} ${neck + 43} ${top + 2}`, fold, 30),
  ];
}

/** The head where the torso expects it. `facing` is -1 when the whole figure is flipped: faces keep their sides. */
const placedHead = (
  partner: Partner,
  { mood = 'content', turn = 0, headAt = HEAD, tilt = 0 }: Pose,
  facing: 1 | -1 = 1,
) =>
  group([head(partner, mood, turn * facing)], {
    at: headAt,
    rotate: tilt,
    scale: [1.4 * facing, 1.4],
  });

/**
 * A partner 420 high without the head, drawn as the right half of a heart: the straight edge runs down from
 * (0, 0), the shoulder's top is at (143, 0) and the outermost point at (294, 164). Flipped, it is the left half.
 */
export function figure(
  partner: Partner,
  pose: Pose,
  { flip, scale = 1, ...place }: Placing & { flip?: boolean },
) {
  const { arms = [], wears = partner.clothes } = pose;
  const facing = flip ? -1 : 1;
  const [width, height = width] = [scale].flat() as [number, number?];
  const draw = (one: Arm) => arm(partner, wears, one);
  return group(
    [
      ...arms.filter(one => one.behind).map(draw),
      ...torso(partner, pose),
      placedHead(partner, pose, facing),
      ...arms.filter(one => !one.behind).map(draw),
    ],
    { ...place, scale: [width * facing, height] },
  );
}

type Curve = [start: number, first: number, second: number, end: number];

const on = ([a, b, c, d]: Curve, t: number) =>
  (1 - t) ** 3 * a + 3 * (1 - t) ** 2 * t * b + 3 * (1 - t) * t ** 2 * c + t ** 3 * d;

/** The shoulders of a body 420 high, from their top outwards: across, and down. */
const shoulders: [across: Curve, down: Curve][] = [
  [
    [142.8, 58.8, 0, 0],
    [0, 0, 58.8, 142.8],
  ],
  [
    [142.8, 231, 294, 294],
    [0, 0, 67.2, 163.8],
  ],
];

function edgesAt(y: number) {
  return shoulders.map(([across, down]) => {
    let [low, high] = [0, 1];
    for (let step = 0; step < 20; step++) {
      const middle = (low + high) / 2;
      if (on(down, middle) < y) low = middle;
      else high = middle;
    }
    return on(across, low).toFixed(1);
  });
}

/** A stripe across the chest that ends where the body does. */
function stripe(y: number, height: number) {
  const [left, right] = edgesAt(y);
  const [lowerLeft, lowerRight] = edgesAt(y + height);
  return `M${left} ${y}H${right}L${lowerRight} ${y + height}H${lowerLeft}Z`;
}
