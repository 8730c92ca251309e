import { memo } from 'react';
import { View } from 'react-native';
import type { ViewStyle } from 'react-native';

import { parseInline, useSafeDimensions } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

import { touches } from './touches';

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
