import { memo } from 'react';

import { Colors } from '@/core/theme';

import { Column } from '../layout/Column';
import type { ColumnProps } from '../layout/Column';
import { Label } from '../text/Label';

export interface NumberIndicatorProps extends ColumnProps {
  index: number;
  size?: number;
  /** Dark with a light number, whatever the colours. */
  selected?: boolean;
  backgroundColor?: string;
  color?: string;
}

export const NumberIndicator = memo(function NumberIndicator({
  index,
  size = 50,
  selected,
  backgroundColor = Colors.light,
  color = Colors.dark,
  ...rest
}: NumberIndicatorProps) {
  const circle = {
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: selected ? Colors.dark : backgroundColor,
  };
  return (
    <Column inline="@center" style={circle} {...rest}>
      <Label callout color={selected ? Colors.light : color}>
        {index}
      </Label>
    </Column>
  );
});
