import { memo } from 'react';

import { Colors, parseInline } from '@/core/theme';

import { ImageIcon } from '../icons/ImageIcon';
import { Column } from '../layout/boxes';
import { Pressable, type PressableProps } from '../pressing/Pressable';

interface CheckboxProps extends Omit<PressableProps, 'onPress' | 'style' | 'children'> {
  checked?: boolean;
  onChange?: () => void;
  color?: string;
  size?: number;
  iconSize?: number;
}

export const Checkbox = memo(function Checkbox({
  checked = false,
  onChange,
  color = Colors.primaryColor,
  size = 24,
  iconSize = size - 2,
  inline,
  ...rest
}: CheckboxProps) {
  const square = {
    width: size,
    height: size,
    borderRadius: 4,
    borderWidth: 2,
    borderColor: checked ? color : Colors.textColorLightest,
    backgroundColor: checked ? color : Colors.transparent,
  };
  return (
    <Pressable
      testID="toggle_button"
      accessibilityRole="checkbox"
      aria-checked={checked}
      hitSlop={12}
      {...rest}
      onPress={onChange}
    >
      <Column inline="@center" style={[square, parseInline(inline)]}>
        {checked ? <ImageIcon icon="doneIcon" light size={iconSize} /> : null}
      </Column>
    </Pressable>
  );
});

interface ToggleProps extends Omit<PressableProps, 'onPress' | 'style' | 'children'> {
  toggled?: boolean;
  onToggle?: () => void;
  color?: string;
}

export const Toggle = memo(function Toggle({
  toggled = false,
  onToggle,
  color = Colors.primaryColor,
  inline,
  ...rest
}: ToggleProps) {
  const colours = { borderColor: color, backgroundColor: toggled ? color : Colors.transparent };
  return (
    <Pressable
      testID="toggle_button"
      accessibilityRole="checkbox"
      aria-checked={toggled}
      {...rest}
      onPress={onToggle}
    >
      <Column inline="@center w:24 h:24 br:12 bw:1" style={[colours, parseInline(inline)]}>
        {toggled ? <ImageIcon icon="doneIcon" light size={18} /> : null}
      </Column>
    </Pressable>
  );
});
