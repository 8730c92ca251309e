import { Colors } from '@/core/theme';

/** A role of the palette, any other colour, or one of these for each path. */
export type IconColor = string | string[];

interface Choice {
  color?: IconColor;
  light?: boolean;
  original?: boolean;
}

const resolve = (color: string): string => Colors[color as keyof typeof Colors] ?? color;

export function iconColor({ color, light, original }: Choice): {
  fill?: string;
  fills?: string[];
} {
  if (original) return {};
  if (light) return { fill: Colors.light };
  if (!color) return { fill: Colors.dark };
  return Array.isArray(color) ? { fills: color.map(resolve) } : { fill: resolve(color) };
}
