import { StyleSheet } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { parseInline } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

export interface ContainerLook {
  /** Leaves the areas of the system's bars to the screen. */
  fill?: boolean;
  center?: boolean;
  /** Without a background, whatever the styles say. */
  transparent?: boolean;
  style?: StyleProp<ViewStyle>;
  inline?: InlineStyle;
}

const number = (value: unknown) => (typeof value === 'number' ? value : 0);

export function containerStyle(
  { fill, center, transparent, style, inline }: ContainerLook,
  safe: { top: number; bottom: number },
): ViewStyle {
  const own = StyleSheet.flatten(style) ?? {};
  const centred = center && ({ justifyContent: 'center', alignItems: 'center' } as const);
  const look: ViewStyle = { flex: 1, ...own, ...centred, ...parseInline(inline) };
  if (transparent) delete look.backgroundColor;
  if (fill || (!safe.top && !safe.bottom)) return look;
  return {
    ...look,
    paddingTop: number(own.paddingTop) + safe.top,
    paddingBottom: number(own.paddingBottom) + safe.bottom,
  };
}
