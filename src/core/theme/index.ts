export {
  type AppDimensions,
  useAppDimensions,
  useOrientation,
  useViewport,
  type Viewport,
  useSafeDimensions,
  type SafeDimensions,
} from './dimensions';
export { darken, lighten, withAlpha, Colors, Palette } from './colors';
export {
  parseInline,
  useParseInline,
  type FlatStyle,
  toInlineString,
  type InlineStyle,
} from './inline/parseInline';
export { Styles, withElevation } from './styles';
export {
  fixedTextSize,
  fontFamily,
  fontSize,
  letterSpacing,
  lineHeight,
  Typographies,
  Typography,
} from './typography';
export { useAppTheme, type Theme } from './useAppTheme';
