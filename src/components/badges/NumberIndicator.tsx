import { memo } from 'react';

import { Colors, parseInline } from '@/core/theme';

import { Column, type ColumnProps } from '../layout/boxes';
import { Label } from '../text/Label';

interface NumberIndicatorProps extends ColumnProps {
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
  inline,
  style,
  ...rest
}: NumberIndicatorProps) {
  const circle = {
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: selected ? Colors.dark : backgroundColor,
  };
  return (
    <Column {...rest} inline="@center" style={[circle, style, parseInline(inline)]}>
      <Label callout color={selected ? Colors.light : color}>
        {index}
      </Label>
    </Column>
  );
});
