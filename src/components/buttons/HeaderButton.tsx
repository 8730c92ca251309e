import { memo } from 'react';

import { Colors } from '@/core/theme';

import { Badge } from '../badges/Badge';
import type { IconName } from '../icons/iconNames';
import { ImageIcon } from '../icons/ImageIcon';
import { useIconLabel } from '../icons/useIconLabel';
import { HeaderButtonArea, type HeaderButtonAreaProps } from './HeaderButtonArea';

interface HeaderButtonProps extends HeaderButtonAreaProps {
  icon: IconName;
  /** The default. Set it for clarity on screens with a button on each side. */
  left?: boolean;
  showBadge?: boolean;
  /** Degrees. */
  rotate?: number;
  /** A role of the palette or any other colour. */
  color?: string;
}

export const HeaderButton = memo(function HeaderButton({
  icon,
  left: _left,
  showBadge,
  rotate,
  color,
  ...area
}: HeaderButtonProps) {
  const { dark, size = 44 } = area;
  return (
    <HeaderButtonArea accessibilityLabel={useIconLabel(icon)} {...area}>
      <ImageIcon
        icon={icon}
        size={Math.max((size * 6) / 11, 24)}
        color={color ?? (dark ? Colors.light : Colors.dark)}
        rotate={rotate}
      />
      {showBadge ? <Badge /> : null}
    </HeaderButtonArea>
  );
});
