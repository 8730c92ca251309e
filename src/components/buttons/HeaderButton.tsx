import { memo } from 'react';

import { Colors, parseInline, useSafeDimensions } from '@/core/theme';

import { Badge } from '../badges/Badge';
import type { IconName } from '../icons/iconNames';
import { ImageIcon } from '../icons/ImageIcon';
import { useIconLabel } from '../icons/useIconLabel';
import { Pressable } from '../pressing/Pressable';
import type { PressableProps } from '../pressing/Pressable';
import type { HeaderButtonLook } from './headerButtonStyle';
import { headerButtonStyle } from './headerButtonStyle';

export interface HeaderButtonProps extends HeaderButtonLook, Omit<PressableProps, 'style'> {
  icon: IconName;
  /** Where it stands anyway; for the reader of a screen with a button on each side. */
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
  const look = headerButtonStyle({ dark, transparent, atop, right, size, style }, top);

  return (
    <Pressable
      testID="header_button"
      accessibilityRole="imagebutton"
      accessibilityLabel={name}
      hitSlop={hitSlop}
      onLongPress={onPress}
      {...rest}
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
