import { Colors } from '@/core/theme';

import { Pressable } from '../pressing/Pressable';
import type { PressableProps } from '../pressing/Pressable';

interface TabProps extends PressableProps {
  name: string;
  isSelected?: boolean;
  /** Of the line below the selected tab. */
  color?: string;
}

export const Tab = ({ name, isSelected, color = Colors.primaryColor, ...rest }: TabProps) => (
  <Pressable
    testID={`tab_${name}`}
    accessibilityRole="tab"
    aria-selected={Boolean(isSelected)}
    inline={isSelected ? 'pt:12 pb:10 mh:10 bbw:4 as:stretch ai:center' : 'p:10 mb:4'}
    {...rest}
    style={[{ borderColor: color }, rest.style]}
  />
);
