export type Ease = 'smooth' | 'out' | 'in' | 'fall' | 'linear' | 'hold';

export type Key<V> = [frame: number, value: V, easeToNext?: Ease];

/** A value that stays, or one that changes from key to key. */
export type Track<V> = V | { keys: Key<V>[] };

export const keys = <V>(...list: Key<V>[]) => ({ keys: list });

const curves: Record<Exclude<Ease, 'hold'>, [ox: number, oy: number, ix: number, iy: number]> = {
  smooth: [0.45, 0, 0.4, 1],
  out: [0.15, 0.6, 0.35, 1],
  in: [0.6, 0, 0.9, 0.5],
  fall: [0.4, 0.12, 0.75, 0.6],
  linear: [0.33, 0.33, 0.67, 0.67],
};

const easing = (ease: Ease) => {
  if (ease === 'hold') return { h: 1 };
  const [ox, oy, ix, iy] = curves[ease];
  return { o: { x: [ox], y: [oy] }, i: { x: [ix], y: [iy] } };
};

/** Keyframes in the Lottie format. The last one has no easing. */
export const toKeys = <V>(list: Key<V>[], write: (value: V) => unknown) =>
  list.map(([t, value, ease = 'smooth'], index) => ({
    t,
    s: write(value),
    ...(index < list.length - 1 && easing(ease)),
  }));

const rounded = (value: number) => Math.round(value * 100) / 100;
const listed = (value: number | number[]) => [value].flat().map(rounded);

/** A property in the Lottie format. `factor` converts our unit to that of the format. */
export function toProperty(track: Track<number | [number, number]>, factor = 1) {
  const scaled = (value: number | [number, number]) => listed(value).map(one => one * factor);
  if (typeof track === 'number' || Array.isArray(track)) {
    const value = scaled(track).map(rounded);
    return { a: 0, k: typeof track === 'number' ? value[0] : value };
  }
  return { a: 1, k: toKeys(track.keys, value => scaled(value).map(rounded)) };
}

/** How far a change has come after a part of its time, on the curve that players use. */
function eased(part: number, ease: Ease) {
  if (ease === 'hold') return 0;
  const [ox, oy, ix, iy] = curves[ease];
  const on = (a: number, b: number, t: number) =>
    3 * (1 - t) ** 2 * t * a + 3 * (1 - t) * t ** 2 * b + t ** 3;
  let [low, high] = [0, 1];
  for (let step = 0; step < 20; step++) {
    const middle = (low + high) / 2;
    if (on(ox, ix, middle) < part) low = middle;
    else high = middle;
  }
  return on(oy, iy, low);
}

const between = <V extends number | [number, number]>(from: V, to: V, part: number) =>
  (typeof from === 'number' || typeof to === 'number'
    ? Number(from) + (Number(to) - Number(from)) * part
    : from.map((value, index) => value + (to[index]! - value) * part)) as V;

/** What a player shows at that frame. */
export function valueAt<V extends number | [number, number]>(track: Track<V>, frame: number): V {
  if (typeof track === 'number' || Array.isArray(track)) return track as V;
  const list = (track as { keys: Key<V>[] }).keys;
  const index = list.findLastIndex(([start]) => start <= frame);
  const [start, value, ease = 'smooth'] = list[Math.max(index, 0)]!;
  const next = list[index + 1];
  if (index < 0 || !next) return value;
  return between(value, next[1], eased((frame - start) / (next[0] - start), ease));
}
