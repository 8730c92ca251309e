/** Plain forms in the stroke of the icon family. */
export const disc = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;

export const ring = (x: number, y: number, r: number, stroke = 24) =>
  disc(x, y, r + stroke / 2) + disc(x, y, r - stroke / 2);

/** A bar with round ends, centred on (x, y). */
export const bar = (x: number, y: number, length: number, stroke = 24) => {
  const r = stroke / 2;
  const half = length / 2 - r;
  return `M${x - half} ${y - r}h${2 * half}a${r} ${r} 0 1 1 0 ${stroke}h${-2 * half}a${r} ${r} 0 1 1 0 ${-stroke}Z`;
};

/** A bent bar with round ends: its middle lies `sag` below its ends (above when negative). */
export const bow = (x: number, y: number, width: number, sag: number, stroke = 24) => {
  const half = width / 2;
  const radius = (half * half + sag * sag) / (2 * Math.abs(sag));
  const r = stroke / 2;
  const down = Math.sign(sag);
  const reach = (by: number) => {
    const k = by / radius;
    return [half * k, (radius - Math.abs(sag)) * k * down] as const;
  };
  const [ox, oy] = reach(radius + r);
  const [ix, iy] = reach(radius - r);
  const centre = y - (radius - Math.abs(sag)) * down;
  const sweep = down > 0 ? 0 : 1;
  return (
    `M${x - ox} ${centre + oy}A${radius + r} ${radius + r} 0 0 ${sweep} ${x + ox} ${centre + oy}` +
    `A${r} ${r} 0 0 ${sweep} ${x + ix} ${centre + iy}` +
    `A${radius - r} ${radius - r} 0 0 ${1 - sweep} ${x - ix} ${centre + iy}` +
    `A${r} ${r} 0 0 ${sweep} ${x - ox} ${centre + oy}Z`
  );
};
