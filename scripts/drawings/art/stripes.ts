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
export function stripe(y: number, height: number) {
  const [left, right] = edgesAt(y);
  const [lowerLeft, lowerRight] = edgesAt(y + height);
  return `M${left} ${y}H${right}L${lowerRight} ${y + height}H${lowerLeft}Z`;
}
