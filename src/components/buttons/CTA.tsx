import type { ReactNode } from 'react';

import { Colors } from '@/core/theme';

import { Pressable } from '../pressing/Pressable';
import { Label, type LabelProps } from '../text/Label';

interface CTAProps {
  tr?: LabelProps['tr'];
  /** Shown before the text. */
  icon?: ReactNode;
  onPress?: () => void;
}

/** A small text link that asks for an action. */
export const CTA = ({ tr, icon, onPress }: CTAProps) => (
  <Pressable onPress={onPress} hitSlop={10} inline="fd:row ai:center">
    {icon}
    <Label callout tr={tr} color={Colors.primaryColor} />
  </Pressable>
);
