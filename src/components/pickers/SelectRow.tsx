import type { IconName } from '../icons/iconNames';
import { ImageIcon } from '../icons/ImageIcon';
import { Pressable } from '../pressing/Pressable';
import { Label } from '../text/Label';

export interface SelectOption {
  title: string;
  icon?: IconName;
  onPress: () => void;
}

export const SelectRow = ({ title, icon, onPress }: SelectOption) => (
  <Pressable onPress={onPress} inline="fd:row ai:center mnh:44 ph:20 @bottomHair bc:@lightGrey">
    {icon ? <ImageIcon icon={icon} color="dark" /> : null}
    <Label callout semibold dark inline="f:1 ml:16 pv:8">
      {title}
    </Label>
  </Pressable>
);
