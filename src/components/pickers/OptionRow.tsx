import { Colors } from '@/core/theme';

import { ImageIcon } from '../icons/ImageIcon';
import { Pressable } from '../pressing/Pressable';
import { Label } from '../text/Label';

interface Props {
  isSelected: boolean;
  onPress: () => void;
  children: string;
}

export const OptionRow = ({ isSelected, onPress, children }: Props) => (
  <Pressable
    accessibilityRole="radio"
    aria-checked={isSelected}
    onPress={onPress}
    inline="fd:row ai:center mnh:50 ph:20 btw:1 bc:@lightGrey"
  >
    <Label
      callout
      semibold
      color={isSelected ? Colors.primaryColor : Colors.dark}
      inline="f:1 pv:8"
    >
      {children}
    </Label>
    {isSelected ? <ImageIcon icon="doneIcon" color="primaryColor" /> : null}
  </Pressable>
);
