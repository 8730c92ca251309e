import { type ReactNode, useEffect } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

const BEAT = { duration: 800 };

export interface PulseProps {
  isOn: boolean;
  children: ReactNode;
}

/** Lets its children fade in and out. */
export function Pulse({ isOn, children }: PulseProps) {
  const opacity = useSharedValue(1);
  useEffect(() => {
    const pulse = withSequence(withTiming(0.6, BEAT), withTiming(0.2, BEAT));
    opacity.set(isOn ? withRepeat(pulse, -1, true) : 1);
  }, [isOn, opacity]);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View style={style}>{children}</Animated.View>;
}
