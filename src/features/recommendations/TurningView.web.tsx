import { useLayoutEffect, useRef } from 'react';
import { View, type ViewStyle } from 'react-native';

import { animateInBrowser } from '@/components/motion/animateInBrowser';

import { CARD_HEIGHT, PERSPECTIVE, TURN_MS, type TurningViewProps } from './turns';

const transformAt = (angle: number) =>
  `perspective(${PERSPECTIVE}px) translateY(${-CARD_HEIGHT / 2}px) rotateX(${angle}deg) translateY(${CARD_HEIGHT / 2}px)`;

const visibilityAt = (angle: number) => (Math.abs(angle) < 90 ? 'visible' : 'hidden');

/** Lets the browser turn the content, so that Today needn't wait for the animation library. */
export function TurningView({ turn, delay = 0, style, ...view }: TurningViewProps) {
  const ref = useRef<View>(null);
  useLayoutEffect(() => {
    if (!turn) return undefined;
    const { from, to, easing } = turn;
    return animateInBrowser(
      ref,
      {
        transform: [from, to].map(transformAt),
        // Browsers don't fade between these: the content is visible all the way between the two ends.
        visibility: [visibilityAt(from), 'visible', visibilityAt(to)],
      },
      { duration: TURN_MS, delay, easing: `cubic-bezier(${easing.join()})`, fill: 'backwards' },
    );
  }, [turn, delay]);

  const atEnd = { backfaceVisibility: 'hidden', visibility: visibilityAt(turn?.to ?? 0) };
  return <View {...view} ref={ref} style={[style, atEnd as ViewStyle]} />;
}
