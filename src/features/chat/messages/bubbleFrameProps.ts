import type { ReactNode, Ref } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';

export interface BubbleFrameProps {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  /** What screen readers say: who wrote what, and when. */
  label?: string;
  moreLabel: string;
  /** The web addresses in the text. */
  links: string[];
  /** Opens what the message shows, or its first link; undefined for a plain text. */
  open?: () => void;
  /** Opens the menu of the message. */
  more?: () => void;
  children: ReactNode;
}
