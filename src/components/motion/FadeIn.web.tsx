import { memo, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import { parseInline } from '@/core/theme';

import { animateInBrowser } from './animateInBrowser';
import type { FadeProps } from './motionProps';

export const FadeIn = memo(function FadeIn({
  visible,
  children,
  inline,
  duration = 120,
  delay = 0,
}: FadeProps) {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    if (!visible) return undefined;
    return animateInBrowser(view, { opacity: [0, 1] }, { duration, delay, fill: 'backwards' });
  }, [visible, duration, delay]);
  if (!visible) return null;
  return (
    <View ref={view} style={parseInline(inline)}>
      {children}
    </View>
  );
});
