import { STD_HEIGHT, roundToDecimal } from '@/lib/utils';

/** The pages were drawn for one screen height and grow or shrink as a whole with the screen's. */
export function scaling(height: number, width: number) {
  const scale = height === STD_HEIGHT ? 1 : roundToDecimal(height / STD_HEIGHT);
  return { scale, marginBottom: height > STD_HEIGHT ? (width * (scale - 1)) / 2 : 0 };
}
