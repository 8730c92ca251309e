import { memo } from 'react';
import { View } from 'react-native';
import type { ViewProps, ViewStyle } from 'react-native';

import { Styles, parseInline } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';
import { disablePointerEvents } from '@/lib/utils';

import { touches } from './touches';

interface SpacingFlags {
  even?: boolean;
  between?: boolean;
  around?: boolean;
  top?: boolean;
}

export interface RowProps extends ViewProps, SpacingFlags {
  inline?: InlineStyle;
}

/** One flag counts, the first that is set in this order. */
function spacing({ even, between, around, top }: SpacingFlags): ViewStyle | undefined {
  if (even) return { justifyContent: 'space-evenly' };
  if (between) return { justifyContent: 'space-between' };
  if (around) return { justifyContent: 'space-around' };
  if (top) return { alignItems: 'flex-start' };
  return undefined;
}

export const Row = memo(function Row({
  even,
  between,
  around,
  top,
  inline,
  style,
  pointerEvents = disablePointerEvents,
  ...rest
}: RowProps) {
  const base = [
    pointerEvents && touches[pointerEvents],
    Styles.row,
    spacing({ even, between, around, top }),
  ];
  return <View {...rest} style={[base, parseInline(inline), style]} />;
});
