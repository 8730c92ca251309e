import { memo } from 'react';

import { parseInline } from '@/core/theme';

import { ImageIcon } from '../icons/ImageIcon';
import { Column, type ColumnProps } from '../layout/boxes';
import { Pressable } from '../pressing/Pressable';

interface RadioButtonProps extends ColumnProps {
  isChecked?: boolean;
  /** Without it the button only shows its state, inside a row that can be pressed as a whole. */
  onChange?: () => void;
  disabled?: boolean;
}

export const RadioButton = memo(function RadioButton({
  isChecked = false,
  onChange,
  disabled = false,
  inline,
  style,
  accessibilityLabel,
  ...rest
}: RadioButtonProps) {
  const look = isChecked ? 'bg:@primaryColor' : 'bw:2 bc:@lightGrey';
  const mark = (
    <Column
      {...rest}
      inline={`@center w:16 h:16 br:8 ${look}`}
      style={[parseInline(inline), style]}
    >
      {isChecked ? <ImageIcon icon="doneIcon" light size={16} /> : null}
    </Column>
  );
  if (!onChange) return mark;
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isChecked}
      hitSlop={12}
      onPress={onChange}
      disabled={disabled}
    >
      {mark}
    </Pressable>
  );
});
