import {
  type GestureResponderEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

import { Colors, parseInline, Styles, useSafeDimensions, withAlpha } from '@/core/theme';
import { android } from '@/lib/config';

import { Pressable, type PressableProps } from '../pressing/Pressable';
import { useSinglePress } from '../pressing/throttle';

interface HeaderButtonLook {
  dark?: boolean;
  transparent?: boolean;
  /** Placed over the page, in a corner below the status area. */
  atop?: boolean;
  /** In the right corner instead of the left. */
  right?: boolean;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

// On Android a shadow shows through a translucent circle, so the circle is opaque there.
const darkCircle = android() ? Colors.dark : Colors.transparentDark;
const lightCircle = android() ? withAlpha(Colors.light, 0.9) : Colors.transparentLight;

function placement({ atop, right, style }: HeaderButtonLook, safeTop: number): ViewStyle {
  const own = StyleSheet.flatten(style) ?? {};
  if (!atop) return 'marginTop' in own || 'top' in own ? {} : { marginTop: safeTop };
  const corner = { position: 'absolute', top: safeTop + 10 } as const;
  if (right) return { ...corner, right: 20 };
  return 'left' in own || 'right' in own ? corner : { ...corner, left: 20 };
}

function headerButtonStyle(look: HeaderButtonLook, safeTop: number): StyleProp<ViewStyle> {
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
  // In browsers the shadow would show through a transparent button.
  const shadow = transparent && Platform.OS === 'web' ? undefined : Styles.lowShadow;
  return [shadow, circle, placement(look, safeTop), style];
}

const hitSlop = { left: 20, right: 20, top: 10, bottom: 10 };

export interface HeaderButtonAreaProps extends HeaderButtonLook, Omit<PressableProps, 'style'> {}

/** The round, touchable part of a header's button. Its child is the icon. */
export function HeaderButtonArea({
  onPress,
  dark,
  transparent,
  atop,
  right,
  size,
  style,
  inline,
  ...rest
}: HeaderButtonAreaProps) {
  const { top } = useSafeDimensions();
  const press = useSinglePress((event: GestureResponderEvent) => onPress?.(event));
  const look = headerButtonStyle({ dark, transparent, atop, right, size, style }, top);
  return (
    <Pressable
      testID="header_button"
      accessibilityRole="imagebutton"
      hitSlop={hitSlop}
      onLongPress={onPress && press}
      {...rest}
      onPress={onPress && press}
      style={[look, parseInline(inline)]}
    />
  );
}
