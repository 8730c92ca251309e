import { memo } from 'react';
import { View, type ViewStyle, type ViewProps } from 'react-native';

import { parseInline, useSafeDimensions, type InlineStyle, Colors, withAlpha } from '@/core/theme';

import { touches } from './boxes';

interface FillerProps {
  /** Share of the free space; 1 without a fixed size. */
  flex?: number;
  height?: number;
  width?: number;
  /** Flexible, but never smaller than this. */
  min?: number;
  inline?: InlineStyle;
  /** Keeps clear of the status area at the top of the screen. */
  above?: boolean;
  /** Keeps clear of the system's bar at the bottom of the screen. */
  below?: boolean;
}

function extent({ flex, height, width, min }: FillerProps): ViewStyle {
  if (flex === undefined && (height !== undefined || width !== undefined)) return { height, width };
  return { flex: flex ?? 1, height, width, minHeight: min, minWidth: min };
}

function SafeFiller({ above, height = 0, inline }: FillerProps) {
  const { top, bottom } = useSafeDimensions();
  return <View style={[{ height: height + (above ? top : bottom) }, parseInline(inline)]} />;
}

export const Filler = memo(function Filler(props: FillerProps) {
  if (props.above || props.below) return <SafeFiller {...props} />;
  return <View style={[touches.none, extent(props), parseInline(props.inline)]} />;
});

/** Empty space at the end of a page's scrolled content. */
export const Footer = memo(function Footer({ extraMargin = 20 }: { extraMargin?: number }) {
  const { bottom } = useSafeDimensions();
  return <Filler height={bottom + extraMargin} />;
});

interface GapProps {
  /** As high as the safe area at the top of the screen. */
  top?: boolean;
  /** As high as the safe area at the bottom of the screen. */
  bottom?: boolean;
  height?: number;
  inline?: InlineStyle;
}

export const Gap = memo(function Gap({ top, bottom, height = 0, inline }: GapProps) {
  const safe = useSafeDimensions();
  const size = { width: 1, height: top ? safe.top : bottom ? safe.bottom : height };
  return <View style={[size, parseInline(inline)]} />;
});

interface SeparatorProps extends ViewProps {
  vertical?: boolean;
  /** Thickness. */
  size?: number;
  color?: string;
  /** A translucent grey; wins over `color`. */
  grey?: boolean;
  inline?: InlineStyle;
}

const translucentGrey = withAlpha(Colors.lightGrey, 0.4);

export const Separator = memo(function Separator({
  vertical,
  size = 1,
  color = Colors.line,
  grey,
  inline,
  style,
  ...rest
}: SeparatorProps) {
  const line: ViewStyle = {
    pointerEvents: 'none',
    ...(vertical ? { width: size, height: '100%' } : { height: size, width: '100%' }),
    backgroundColor: grey ? translucentGrey : color,
  };
  return <View {...rest} style={[line, parseInline(inline), style]} />;
});
