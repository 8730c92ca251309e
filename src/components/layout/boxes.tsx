import { memo, type Ref } from 'react';
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

import { Styles, parseInline, type InlineStyle } from '@/core/theme';
import { disablePointerEvents } from '@/lib/utils';

/** Touch modes. Browsers take "box-none" from a style sheet only, not from a style written in place. */
export const touches = StyleSheet.create({
  auto: { pointerEvents: 'auto' },
  none: { pointerEvents: 'none' },
  'box-none': { pointerEvents: 'box-none' },
  'box-only': { pointerEvents: 'box-only' },
});

export interface ColumnProps extends ViewProps {
  inline?: InlineStyle;
  ref?: Ref<View>;
}

export const Column = memo(function Column({
  inline,
  style,
  pointerEvents = disablePointerEvents,
  ...rest
}: ColumnProps) {
  return (
    <View
      {...rest}
      style={[pointerEvents && touches[pointerEvents], Styles.column, parseInline(inline), style]}
    />
  );
});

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
