import { Colors } from '@/core/theme';

import type { IconName } from '../icons/iconNames';
import { ImageIcon } from '../icons/ImageIcon';
import { Pressable } from '../pressing/Pressable';
import { Label } from '../text/Label';
import type { LabelProps } from '../text/Label';

interface CTAProps {
  tr?: LabelProps['tr'];
  icon?: IconName;
  onPress?: () => void;
}

/** A small text link that asks for an action. */
export function CTA({ tr, icon, onPress }: CTAProps) {
  return (
    <Pressable onPress={onPress} hitSlop={10} inline="fd:row ai:center">
      {icon ? <ImageIcon icon={icon} color="primaryColor" inline="mr:6" /> : null}
      <Label callout tr={tr} color={Colors.primaryColor} />
    </Pressable>
  );
}
