import Color from 'color';

/** Colours also come from the REST service: what can't be read is drawn as nothing. */
const change = (color: string | null | undefined, how: (parsed: Color) => Color): string => {
  if (!color) return 'transparent';
  try {
    return how(Color(color)).rgb().string();
  } catch {
    return 'transparent';
  }
};

const scaleLightness = (color: string, factor: number) =>
  change(color, parsed => {
    const hsl = parsed.hsl();
    return hsl.lightness(Math.min(100, hsl.lightness() * factor));
  });

/** Replaces the alpha that the colour may have; takes any CSS colour text. */
export const withAlpha = (color: string | null | undefined, alpha: number): string =>
  change(color, parsed => parsed.alpha(alpha));

export const darken = (color: string, amount = 0.05): string => scaleLightness(color, 1 - amount);

export const lighten = (color: string, amount = 0.05): string => scaleLightness(color, 1 + amount);
