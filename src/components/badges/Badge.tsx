import { memo } from 'react';

import { Colors, type InlineStyle } from '@/core/theme';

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
