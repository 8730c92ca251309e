import { memo, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import { parseInline } from '@/core/theme';

import { animateInBrowser } from './animateInBrowser';
import type { SlideInBottomProps } from './motionProps';

export const SlideInBottom = memo(function SlideInBottom({
  visible,
  children,
  inline,
  delay = 0,
  duration = 400,
  from = 100,
  to = 0,
}: SlideInBottomProps) {
  const view = useRef<View>(null);
  const isInPlace = useRef(false);
  useLayoutEffect(() => {
    // Hidden and shown again, it is already in its place.
    if (!visible || isInPlace.current) return;
    isInPlace.current = true;
    const transform = [from, to].map(offset => `translateY(${offset}px)`);
    const timing = { duration, delay, easing: 'ease-in-out', fill: 'backwards' } as const;
    animateInBrowser(view, { transform }, timing);
  }, [visible, delay, duration, from, to]);
  if (!visible) return null;
  return (
    <View ref={view} style={[{ transform: [{ translateY: to }] }, parseInline(inline)]}>
      {children}
    </View>
  );
});
