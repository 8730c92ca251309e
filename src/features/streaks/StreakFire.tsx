import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import { Column, Gradient, Label, Lottie } from '@/components';
import { Colors, withAlpha } from '@/core/theme';
import streakFire from '@assets/animations/streakFire.json';

const BUBBLE = 84;
const LINE = 41;
const TURN = { duration: 800, easing: Easing.bounce };

const clear = withAlpha(Colors.light, 0);
const FADE = [Colors.light, Colors.light, clear, clear, Colors.light, Colors.light] as const;

/** From 1000 on, the number is smaller, so that it fits into the bubble. */
const Line = ({ children }: { children: number }) => (
  <Label
    largeTitle
    title1Bold={children >= 1000}
    center
    color={Colors.primaryColor}
    inline={`h:${LINE} lh:${LINE}`}
  >
    {children}
  </Label>
);

/** A flame with the number of days, which is animated from the former number. */
export function StreakFire({ count }: { count: number }) {
  const y = useSharedValue(LINE / 2);
  useEffect(() => {
    y.set(withDelay(600, withTiming(-LINE / 2, TURN)));
  }, [y]);
  const rolling = useAnimatedStyle(() => ({ transform: [{ translateY: y.get() }] }));

  return (
    <Column inline="w:150 h:150" aria-hidden>
      <Lottie source={streakFire} loop inline="@fill" />
      <Column inline="pos:absolute l:33 b:15 @cardShadow" style={styles.bubble}>
        <Column inline="@center" style={[styles.bubble, styles.clip]}>
          <Animated.View style={rolling}>
            <Line>{count - 1}</Line>
            <Line>{count}</Line>
          </Animated.View>
          <Gradient overlay colors={FADE} />
        </Column>
      </Column>
    </Column>
  );
}

const styles = StyleSheet.create({
  bubble: {
    width: BUBBLE,
    height: BUBBLE,
    borderRadius: BUBBLE / 2,
    backgroundColor: Colors.light,
  },
  clip: { overflow: 'hidden' },
});
