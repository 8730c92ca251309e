import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Pressable } from '../pressing/Pressable';
import type { PressableProps } from '../pressing/Pressable';

export interface PickerFaceProps extends PressableProps {
  /** What the face says to screen readers. With it they, and the Tab key, pass over what is inside. */
  accessibilityLabel?: string;
  children?: ReactNode;
}

/** Anything, such as a text field, that opens a picker instead of doing what it does by itself. */
export function PickerFace({ children, accessibilityLabel, ...press }: PickerFaceProps) {
  const inner = accessibilityLabel
    ? ({ inert: true, importantForAccessibility: 'no-hide-descendants' } as const)
    : undefined;
  return (
    <Pressable {...press} accessibilityLabel={accessibilityLabel}>
      <View {...inner} style={{ pointerEvents: 'none' }}>
        {children}
      </View>
    </Pressable>
  );
}
