import type { ReactElement, ReactNode } from 'react';

import type { TextKey, TextOptions } from '@/core/texts';

import type { PressableProps } from '../pressing/Pressable';
import type { ButtonLook } from './extractStyle';

export interface ButtonProps
  extends ButtonLook, Omit<PressableProps, keyof ButtonLook | 'onPress'> {
  /** A double tap calls it once. */
  onPress: () => void;
  tr?: TextKey;
  trOptions?: TextOptions;
  /** The label, when `tr` is not given. */
  children?: ReactNode;
  /** Before the label: a name of the icon set or the address of a picture. */
  icon?: string;
  iconSize?: number;
  /** Any element before the label. */
  iconComponent?: ReactElement;
  /** A plain text to press, without the button's body. */
  native?: boolean;
  /** On Android, the gesture system's own touchable. */
  rect?: boolean;
}

export interface ButtonAreaProps extends PressableProps {
  rect?: boolean;
  onPress: () => void;
}
