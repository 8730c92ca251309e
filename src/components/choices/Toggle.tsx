import { memo } from 'react';

import { Colors, parseInline } from '@/core/theme';

import { ImageIcon } from '../icons/ImageIcon';
import { Column } from '../layout/Column';
import { Pressable } from '../pressing/Pressable';
import type { PressableProps } from '../pressing/Pressable';

export interface ToggleProps extends Omit<PressableProps, 'onPress' | 'style' | 'children'> {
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
