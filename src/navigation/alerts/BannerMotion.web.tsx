import { useLayoutEffect, useRef } from 'react';
import { type GestureResponderEvent, View } from 'react-native';

import { animateInBrowser } from '@/components/motion/animateInBrowser';

import type { BannerMotionProps } from './banners';

const SWIPE = 20;

const heightOf = ({ nativeEvent }: GestureResponderEvent) =>
  nativeEvent.changedTouches[0]?.pageY ?? 0;

/** Without the libraries for animations and gestures: on a slow line, messages about failures would wait for them. */
export function BannerMotion(props: BannerMotionProps) {
  const { visible, duration, top, onSwipe, style, children } = props;
  const view = useRef<View>(null);
  const touchedAt = useRef(0);

  useLayoutEffect(() => {
    const [above, shown] = ['translateY(-100%)', `translateY(${top}px)`] as const;
    const transform = visible ? [above, shown] : [shown, above];
    return animateInBrowser(view, { transform }, { duration, easing: 'ease-in-out' });
  }, [visible, duration, top]);

  return (
    <View
      ref={view}
      style={[style, { transform: [{ translateY: visible ? top : '-100%' }] }]}
      pointerEvents={visible ? 'auto' : 'none'}
      onTouchStart={event => {
        touchedAt.current = heightOf(event);
      }}
      onTouchMove={event => {
        if (touchedAt.current - heightOf(event) > SWIPE) onSwipe?.();
      }}
    >
      {children}
    </View>
  );
}
