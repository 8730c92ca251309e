interface Line {
  start: { x: number; y: number };
  end: { x: number; y: number };
}

/** From edge to edge through the middle; 0 runs upwards, 90 to the right, 180 downwards. */
export function gradientLine(degrees: number): Line {
  const radians = (degrees * Math.PI) / 180;
  const across = Math.sin(radians);
  const down = -Math.cos(radians);
  const half = (Math.abs(across) + Math.abs(down)) / 2;
  return {
    start: { x: 0.5 - across * half, y: 0.5 - down * half },
    end: { x: 0.5 + across * half, y: 0.5 + down * half },
  };
}
