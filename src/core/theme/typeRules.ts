import { Dimensions, PixelRatio, StatusBar, type TextStyle } from 'react-native';

import { android } from '@/lib/config';
import { STD_HEIGHT } from '@/lib/utils';

/** How long the screen is beside the one the type was drawn for; read once, whatever the rotation. */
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
