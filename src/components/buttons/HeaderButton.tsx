import { memo } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

import { Colors, parseInline, Styles, useSafeDimensions, withAlpha } from '@/core/theme';
import { android } from '@/lib/config';

import { Badge } from '../badges/Badge';
import type { IconName } from '../icons/iconNames';
import { ImageIcon } from '../icons/ImageIcon';
import { useIconLabel } from '../icons/useIconLabel';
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

interface HeaderButtonProps extends HeaderButtonLook, Omit<PressableProps, 'style'> {
  icon: IconName;
  /** The default. Set it for clarity on screens with a button on each side. */
  left?: boolean;
  showBadge?: boolean;
  /** Degrees. */
  rotate?: number;
  /** A role of the palette or any other colour. */
  color?: string;
}

const hitSlop = { left: 20, right: 20, top: 10, bottom: 10 };

export const HeaderButton = memo(function HeaderButton(props: HeaderButtonProps) {
  const { icon, onPress, dark, transparent, style, atop, right, size = 44 } = props;
  const { inline, showBadge, rotate, color, left: _left, ...rest } = props;
  const { top } = useSafeDimensions();
  const name = useIconLabel(icon);
  const press = useSinglePress((event: GestureResponderEvent) => onPress?.(event));
  const look = headerButtonStyle({ dark, transparent, atop, right, size, style }, top);

  return (
    <Pressable
      testID="header_button"
      accessibilityRole="imagebutton"
      accessibilityLabel={name}
      hitSlop={hitSlop}
      onLongPress={onPress && press}
      {...rest}
      onPress={onPress && press}
      style={[look, parseInline(inline)]}
    >
      <ImageIcon
        icon={icon}
        size={Math.max((size * 6) / 11, 24)}
        color={color ?? (dark ? Colors.light : Colors.dark)}
        rotate={rotate}
      />
      {showBadge ? <Badge /> : null}
    </Pressable>
  );
});
