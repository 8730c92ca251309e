import { formatColor, parseColor, type Rgb } from '@/lib/color';

/** Some colours come from the REST service. An invalid one becomes transparent. */
const parse = (color: string | null | undefined) => (color ? parseColor(color) : undefined);

/** Keeps hue and saturation, as in HSL. */
function scaleLightness(color: string, factor: number) {
  const parsed = parse(color);
  if (!parsed) return 'transparent';
  const { rgb, alpha } = parsed;
  const middle = (Math.max(...rgb) + Math.min(...rgb)) / 2;
  const target = Math.min(255, middle * factor);
  /** How far the channels can be from the middle. */
  const range = (lightness: number) => Math.min(lightness, 255 - lightness);
  const scale = range(target) / (range(middle) || 1);
  return formatColor(rgb.map(channel => target + (channel - middle) * scale) as Rgb, alpha);
}

/** Replaces the alpha that the colour may have; takes any CSS colour text. */
export function withAlpha(color: string | null | undefined, alpha: number): string {
  const parsed = parse(color);
  return parsed ? formatColor(parsed.rgb, alpha) : 'transparent';
}

export const darken = (color: string, amount = 0.05): string => scaleLightness(color, 1 - amount);

export const lighten = (color: string, amount = 0.05): string => scaleLightness(color, 1 + amount);

/** The colours behind the roles. Everything outside the theme names a role instead. */
const baseColors = {
  darkPurple: 'rgb(68, 60, 71)',
  darkGrey: 'rgb(102, 102, 102)',
  Grey: 'rgb(153, 153, 153)',
  lightGrey: 'rgb(217, 217, 217)',
  white: 'rgb(255, 255, 255)',
  backgroundColor: 'rgb(255, 255, 255)',
  black: 'rgb(0, 0, 0)',
  Lilac: 'rgb(133, 127, 240)',
  darkLilac: 'rgb(119, 114, 214)',
  paleLilac: 'rgb(243, 242, 255)',
  fandango: 'rgb(189, 45, 128)',
  paleFandango: 'rgb(253, 247, 255)',
  paleAqua: 'rgb(204, 240, 218)',
  softGreen: 'rgb(123, 189, 149)',
  paleGreen: 'rgb(242, 255, 247)',
  harmony2: 'rgb(123, 183, 189)',
  coral: 'rgb(239, 126, 127)',
  paleCoral: 'rgb(255, 242, 242)',
  salmon: 'rgb(255, 181, 162)',
  paleSalmon: 'rgb(255, 245, 242)',
  passion3: 'rgb(255, 224, 102)',
  transparentDarkPurple: 'rgba(68, 60, 71, 0.6)',
  transparentWhite: 'rgba(255, 255, 255, 0.8)',
  transparenterWhite: 'rgba(255, 255, 255, 0.2)',
  overlay: 'rgba(0, 0, 0, 0.05)',
  transparent: 'transparent',
};

export const Colors = {
  textColor: baseColors.darkPurple,
  textColorLight: baseColors.darkGrey,
  textColorLightest: baseColors.Grey,
  backgroundColor: baseColors.backgroundColor,
  primaryColor: baseColors.Lilac,
  primaryColorLight: baseColors.paleLilac,
  primaryColorLighter: baseColors.paleFandango,
  secondaryColor: baseColors.paleAqua,
  tertiaryColor: baseColors.softGreen,
  tertiaryColorLight: baseColors.paleGreen,
  tertiaryDark: baseColors.harmony2,
  dark: baseColors.darkPurple,
  veryDark: baseColors.darkLilac,
  light: baseColors.white,
  lightGrey: baseColors.lightGrey,
  transparentDark: baseColors.transparentDarkPurple,
  transparentLight: baseColors.transparentWhite,
  transparenterLight: baseColors.transparenterWhite,
  highlight: baseColors.coral,
  lightHighlight: baseColors.paleCoral,
  vibrant: baseColors.salmon,
  lightVibrant: baseColors.paleSalmon,
  disabled: baseColors.Grey,
  navigationBackground: withAlpha(baseColors.white, 0.95),
  line: baseColors.paleLilac,
  overlay: baseColors.overlay,
  black: baseColors.black,
  transparentBlack: withAlpha(baseColors.black, 0.4),
  transparent: baseColors.transparent,
  borderColor: withAlpha(baseColors.darkPurple, 0.1),
  darkerBorderColor: withAlpha(baseColors.darkPurple, 0.3),
  passion3: baseColors.passion3,
  fandango: baseColors.fandango,
};

export type Palette = keyof typeof Colors;

/** The names of the roles, each under its own name. */
export const Palette = Object.fromEntries(Object.keys(Colors).map(role => [role, role])) as {
  readonly [Role in Palette]: Role;
};
