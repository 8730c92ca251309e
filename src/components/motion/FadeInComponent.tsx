import { memo } from 'react';
import type { ReactNode } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';

import { parseInline } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

export interface FadeProps {
  visible?: boolean;
  children?: ReactNode;
  inline?: InlineStyle;
  /** Milliseconds. */
  duration?: number;
  delay?: number;
}

export const FadeInComponent = memo(function FadeInComponent({
  visible,
  children,
  inline,
  duration = 120,
  delay = 0,
}: FadeProps) {
  if (!visible) return null;
  return (
    <Animated.View entering={FadeIn.duration(duration).delay(delay)} style={parseInline(inline)}>
      {children}
    </Animated.View>
  );
});
