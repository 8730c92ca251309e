import { formatColor, parseColor } from '../../../src/lib/color';

/** Has all that the navigators ask of a colour in this app. */
export default function Color(text) {
  const { rgb, alpha } = parseColor(text);
  const [red, green, blue] = rgb;
  return {
    alpha: value => (value === undefined ? alpha : { toString: () => formatColor(rgb, value) }),
    // By the brightness that people perceive.
    isLight: () => red * 0.2126 + green * 0.7152 + blue * 0.0722 >= 128,
  };
}
