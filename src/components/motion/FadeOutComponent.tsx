import { memo } from 'react';
import Animated, { FadeOut as fadingOut } from 'react-native-reanimated';

import { parseInline } from '@/core/theme';

import type { FadeProps } from './FadeInComponent';

/** The children fade away as they appear. */
export const FadeOutComponent = memo(function FadeOutComponent({
  visible,
  children,
  inline,
  duration = 120,
  delay = 0,
}: FadeProps) {
  if (!visible) return null;
  return (
    <Animated.View entering={fadingOut.duration(duration).delay(delay)} style={parseInline(inline)}>
      {children}
    </Animated.View>
  );
});
