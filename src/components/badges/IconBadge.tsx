import { memo } from 'react';

import { Colors } from '@/core/theme';

import type { IconName } from '../icons/iconNames';
import { ImageIcon } from '../icons/ImageIcon';
import { Column } from '../layout/boxes';

interface IconBadgeProps {
  icon: IconName;
  /** Background. */
  color?: string;
  iconColor?: string;
  iconSize?: number;
  size?: number;
  borderColor?: string;
  /** Width of the border. */
  bw?: number;
  /** Distance from the bottom right corner of what it marks. */
  offset?: number;
}

export const IconBadge = memo(function IconBadge({
  icon,
  color,
  iconColor = Colors.light,
  iconSize = 16,
  size = 20,
  borderColor = Colors.light,
  bw = 2,
  offset = -2,
}: IconBadgeProps) {
  return (
    <Column
      inline="@center z:2 pos:absolute"
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        bottom: offset,
        right: offset,
        borderWidth: bw,
        borderColor,
        backgroundColor: color,
      }}
    >
      <ImageIcon icon={icon} color={iconColor} size={iconSize} />
    </Column>
  );
});
