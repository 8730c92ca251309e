import { Platform, StyleSheet } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { Colors, Styles, withAlpha } from '@/core/theme';
import { android } from '@/lib/config';

export interface HeaderButtonLook {
  dark?: boolean;
  transparent?: boolean;
  /** Placed over the page, in a corner below the status area. */
  atop?: boolean;
  /** In the right corner instead of the left. */
  right?: boolean;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

// Android draws a shadow through a translucent circle.
const darkCircle = android() ? Colors.dark : Colors.transparentDark;
const lightCircle = android() ? withAlpha(Colors.light, 0.9) : Colors.transparentLight;

function placement({ atop, right, style }: HeaderButtonLook, safeTop: number): ViewStyle {
  const own = StyleSheet.flatten(style) ?? {};
  if (!atop) return 'marginTop' in own || 'top' in own ? {} : { marginTop: safeTop };
  const corner = { position: 'absolute', top: safeTop + 10 } as const;
  if (right) return { ...corner, right: 20 };
  return 'left' in own || 'right' in own ? corner : { ...corner, left: 20 };
}

export function headerButtonStyle(look: HeaderButtonLook, safeTop: number): StyleProp<ViewStyle> {
  const { dark, transparent, size = 44, style } = look;
  const circle: ViewStyle = {
    alignItems: 'center',
    justifyContent: 'center',
    width: size,
    height: size,
    borderRadius: size / 2,
    overflow: 'visible',
    backgroundColor: dark ? darkCircle : transparent ? Colors.transparent : lightCircle,
  };
  // Browsers shade the box itself, which a transparent one would give away.
  const shadow = transparent && Platform.OS === 'web' ? undefined : Styles.lowShadow;
  return [shadow, circle, placement(look, safeTop), style];
}
