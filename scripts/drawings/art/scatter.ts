/** Numbers from 0 to 1 that look random and are the same on every run. */
export function seeded(seed: number) {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}

/** Points spread without lumps or rows: each is the one of several tries that keeps farthest from the others. */
export function scatter(count: number, width: number, height: number, seed = 1) {
  const random = seeded(seed);
  const points: [x: number, y: number][] = [];
  const room = (x: number, y: number) =>
    Math.min(Infinity, ...points.map(([px, py]) => Math.hypot(px - x, py - y)));
  while (points.length < count) {
    const tries = Array.from({ length: 12 }, () => [random() * width, random() * height] as const);
    const rooms = tries.map(([x, y]) => room(x, y));
    const [x, y] = tries[rooms.indexOf(Math.max(...rooms))]!;
    points.push([x, y]);
  }
  return points;
}
