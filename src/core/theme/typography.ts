import { Dimensions, PixelRatio, Platform, StatusBar, type TextStyle } from 'react-native';

import { android } from '@/lib/config';
import { STD_HEIGHT } from '@/lib/utils';

/**
 * The screen's length relative to the one the fonts were designed for. Read once, independent of rotation.
 */
const screenFactor = (() => {
  const { width, height } = Dimensions.get('window');
  const longSide = width > height ? width : height - (StatusBar.currentHeight ?? 0);
  return longSide / STD_HEIGHT;
})();

/** Android phones are often short: type shrinks with them, but never grows. */
const scaled = (size: number) =>
  android()
    ? Math.min(size, Math.round(PixelRatio.roundToNearestPixel(size * screenFactor)))
    : size;

export const fontSize = (size: number): number => scaled(size);
export const lineHeight = (height: number): number => scaled(height);
export const letterSpacing = (spacing: number): number => (android() ? 0 : spacing);

/** Keeps a text small when users choose larger ones. Browsers ignore `allowFontScaling`, which does this on phones. */
export const fixedTextSize =
  Platform.OS === 'web' ? ({ WebkitTextSizeAdjust: '100%' } as TextStyle) : undefined;

const androidFamilies: Record<string, string> = {
  '100': 'sans-serif-thin',
  '200': 'sans-serif-thin',
  '300': 'sans-serif-thin',
  '400': 'sans-serif',
  normal: 'sans-serif',
  '500': 'sans-serif-medium',
  '600': 'sans-serif-medium',
};

type Weight = NonNullable<TextStyle['fontWeight']>;

export const fontFamily = (
  weight: Weight = 'normal',
): Required<Pick<TextStyle, 'fontFamily' | 'fontWeight'>> => {
  if (!android()) return { fontFamily: 'System', fontWeight: weight };
  const family = androidFamilies[weight];
  return family
    ? { fontFamily: family, fontWeight: 'normal' }
    : { fontFamily: 'sans-serif', fontWeight: 'bold' };
};

type Preset = [
  size: number,
  weight: 'normal' | 'bold' | '500' | '600',
  lineHeight: number,
  letterSpacing?: number,
  fontStyle?: 'italic',
];

const presets = {
  largeTitle: [34, 'bold', 41, 0.4],
  title1: [28, 'normal', 34, 0.38],
  title1Bold: [28, 'bold', 34, 0.38],
  title2: [22, 'normal', 28, 0.35],
  title2Bold: [22, 'bold', 28, -0.26],
  headline: [17, '600', 22, -0.43],
  body: [17, 'normal', 22, -0.43],
  bodyBold: [17, 'bold', 22, -0.43],
  callout: [16, '600', 21, -0.31],
  calloutSmall: [14, '600', 16, -0.15],
  caption1: [14, 'normal', 16, -0.15],
  caption1Bold: [14, '600', 16, -0.15],
  caption1Italic: [14, 'normal', 16, -0.15, 'italic'],
  caption2: [12, 'normal', 14],
  caption2Semibold: [12, '600', 14],
  caption2Italic: [12, 'normal', 14, undefined, 'italic'],
  tabBar: [10, '500', 12, 0.12],
  tabBarItalic: [10, 'normal', 12, 0.12, 'italic'],
  androidHeadline: [16, '600', 20, -0.26],
  iosFootnote: [13, 'normal', 18, -0.08],
  videoTimestamp: [12, 'normal', 16, 0],
} satisfies Record<string, Preset>;

export type Typographies = keyof typeof presets;

/** Maps the name of each text preset to itself. */
export const Typographies = Object.fromEntries(Object.keys(presets).map(name => [name, name])) as {
  readonly [Name in Typographies]: Name;
};

const toStyle = (color: string, [size, weight, height, spacing, fontStyle]: Preset): TextStyle => ({
  fontStyle: fontStyle ?? 'normal',
  color,
  ...(android() && { includeFontPadding: false, backgroundColor: 'transparent' }),
  fontSize: fontSize(size),
  ...fontFamily(weight),
  lineHeight: lineHeight(height),
  ...(spacing !== undefined && { letterSpacing: letterSpacing(spacing) }),
});

export const Typography = (colors: { textColor: string }) =>
  Object.fromEntries(
    Object.entries<Preset>(presets).map(([name, preset]) => [
      name,
      toStyle(colors.textColor, preset),
    ]),
  ) as Record<Typographies, TextStyle>;
