import { memo } from 'react';

import { Colors, type InlineStyle } from '@/core/theme';

import type { IconName } from '../icons/iconNames';
import { ImageIcon } from '../icons/ImageIcon';
import { Column, Row } from '../layout/boxes';
import { Label } from '../text/Label';

interface BadgeProps {
  size?: number;
  color?: string;
}

export const Badge = memo(function Badge({ size, color = Colors.highlight }: BadgeProps) {
  const side = size || 12;
  return (
    <Column
      inline="pos:absolute t:4 r:4"
      style={{
        width: side,
        height: side,
        borderRadius: side / 2,
        borderWidth: side / 6,
        borderColor: Colors.light,
        backgroundColor: color,
      }}
    />
  );
});

interface CountBadgeProps {
  count?: number;
  /** A dot without the number. */
  small?: boolean;
  inline?: InlineStyle;
}

export const CountBadge = memo(function CountBadge({ count = 1, small, inline }: CountBadgeProps) {
  const side = small ? 12 : 20;
  return (
    <Row inline={inline}>
      <Column
        inline={['@center bg:@fandango bw:2 bc:@light', { 'ph:1': !small }]}
        // Wider for more than two figures.
        style={{ minWidth: side, height: side, borderRadius: side / 2 }}
      >
        {small ? null : (
          <Label caption2Semibold white allowFontScaling={false} inline="mt:-1">
            {count}
          </Label>
        )}
      </Column>
    </Row>
  );
});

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
