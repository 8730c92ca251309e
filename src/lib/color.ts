import { processColor } from 'react-native';

/** Each from 0 to 255. */
export type Rgb = [red: number, green: number, blue: number];

/** Undefined if the text isn't a colour. */
export function parseColor(text: string): { rgb: Rgb; alpha: number } | undefined {
  const color = processColor(text);
  if (typeof color !== 'number') return undefined;
  const [alpha, red, green, blue] = [24, 16, 8, 0].map(shift => (color >>> shift) & 255) as [
    number,
    ...Rgb,
  ];
  return { rgb: [red, green, blue], alpha: Math.round((alpha / 255) * 100) / 100 };
}

export function formatColor(rgb: Rgb, alpha: number): string {
  const channels = rgb.map(Math.round).join(', ');
  return alpha === 1 ? `rgb(${channels})` : `rgba(${channels}, ${alpha})`;
}
