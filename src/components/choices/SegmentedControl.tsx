import { memo } from 'react';

import { Colors, parseInline, withAlpha } from '@/core/theme';

import { Row, type RowProps } from '../layout/boxes';
import { Pressable } from '../pressing/Pressable';
import { FittedLabel } from '../text/FittedLabel';

interface SegmentedControlProps extends RowProps {
  values: string[];
  selectedIndex?: number;
  onChange?: (index: number) => void;
  backgroundColor?: string;
}

const tint = withAlpha(Colors.vibrant, 0.2);

export const SegmentedControl = memo(function SegmentedControl({
  values,
  selectedIndex,
  onChange,
  backgroundColor = tint,
  inline,
  style,
  ...rest
}: SegmentedControlProps) {
  return (
    <Row
      role="tablist"
      even
      {...rest}
      inline="w:100% h:32 br:16 ov:hidden"
      style={[style, parseInline(inline), { backgroundColor }]}
    >
      {values.map((value, index) => {
        const isSelected = index === selectedIndex;
        return (
          <Pressable
            key={value}
            accessibilityRole="tab"
            aria-selected={isSelected}
            onPress={isSelected ? undefined : () => onChange?.(index)}
            inline={['mh:2 h:28 f:1 @center', { 'br:14 bg:@light @lowShadow': isSelected }]}
          >
            <FittedLabel calloutSmall center inline="mh:4" colorLight={!isSelected}>
              {value}
            </FittedLabel>
          </Pressable>
        );
      })}
    </Row>
  );
});
