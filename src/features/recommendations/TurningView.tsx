import { useEffect } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import { CARD_HEIGHT, PERSPECTIVE, TURN_MS, type TurningViewProps } from './turns';

export function TurningView({ turn, delay = 0, style, ...view }: TurningViewProps) {
  const angle = useSharedValue(turn?.from ?? 0);
  useEffect(() => {
    angle.set(turn?.from ?? 0);
    if (!turn) return;
    const timing = { duration: TURN_MS, easing: Easing.bezier(...turn.easing) };
    angle.set(withDelay(delay, withTiming(turn.to, timing)));
  }, [angle, turn, delay]);

  const turned = useAnimatedStyle(() => ({
    // Hidden beyond 90 degrees, as the perspective would still show a stripe of the card.
    opacity: Math.abs(angle.get()) < 90 ? 1 : 0,
    // Just before 90 degrees, the back of the card would cover the heading above it.
    backfaceVisibility: 'hidden',
    transform: [
      { perspective: PERSPECTIVE },
      { translateY: -CARD_HEIGHT / 2 },
      { rotateX: `${angle.get()}deg` },
      { translateY: CARD_HEIGHT / 2 },
    ],
  }));
  return <Animated.View {...view} style={[style, turned]} />;
}
