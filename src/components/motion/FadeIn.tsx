import { memo } from 'react';
import Animated, { FadeIn as Entering } from 'react-native-reanimated';

import { parseInline } from '@/core/theme';

import type { FadeProps } from './motionProps';

export const FadeIn = memo(function FadeIn({
  visible,
  children,
  inline,
  duration = 120,
  delay = 0,
}: FadeProps) {
  if (!visible) return null;
  return (
    <Animated.View entering={Entering.duration(duration).delay(delay)} style={parseInline(inline)}>
      {children}
    </Animated.View>
  );
});
