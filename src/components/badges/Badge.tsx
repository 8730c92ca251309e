import { memo } from 'react';

import { Colors } from '@/core/theme';

import { Column } from '../layout/Column';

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
