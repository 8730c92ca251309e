import { memo, useEffect, useState } from 'react';
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { Column, Row } from '@/components';
import { isLow, METER_MAX_VALUE } from '@/content/meter';
import { Colors, withAlpha } from '@/core/theme';

import { Gloss, MeterContainer } from '../MeterContainer';
import { MeterNumber } from '../UserMeter';

/** The steps of the explanation's animation. */
export enum OnboardingMeterAnimationState {
  /** The user's level, before the increase and again at the end. */
  Default = 0,
  Increment = 1,
  Hundred = 2,
  Twenty = 3,
}

const { Default, Increment, Hundred, Twenty } = OnboardingMeterAnimationState;

const DRAINED = 20;
const STEP = { duration: 500 };
const SLOW = { duration: 1000 };

/** Alternates between two opacities forever. */
const pulse = () =>
  withSequence(withTiming(0.8, STEP), withRepeat(withTiming(0.5, SLOW), -1, true));

interface Meter {
  /** The score before the increase. */
  start: number;
  incrementBy: number;
  state: OnboardingMeterAnimationState;
}

/** The user's score as a bar. It is animated down to 20 and back. */
function Level({ start, incrementBy, state, color }: Meter & { color: string }) {
  const width = useSharedValue(start);
  const opacity = useSharedValue(1);
  const drain = useSharedValue(0);
  useEffect(() => {
    if (state === Twenty) {
      width.set(withTiming(DRAINED, STEP));
      drain.set(withTiming(1, STEP));
      opacity.set(pulse());
    } else if (state === Default && drain.get()) {
      width.set(withTiming(start + incrementBy, STEP));
      drain.set(withTiming(0, STEP));
      opacity.set(withTiming(1, STEP));
    }
  }, [state, start, incrementBy, width, drain, opacity]);

  const style = useAnimatedStyle(() => ({
    width: `${width.get()}%`,
    opacity: opacity.get(),
    backgroundColor: interpolateColor(drain.get(), [0, 1], [color, Colors.fandango]),
  }));
  return (
    <Animated.View style={style}>
      <Gloss />
    </Animated.View>
  );
}

/** The points added by the activity. They grow in a different colour and then take on that of the bar. */
function Increase({ incrementBy, state, color }: Meter & { color: string }) {
  const width = useSharedValue(0);
  const tone = useSharedValue(0);
  useEffect(() => {
    if (state === Increment) {
      width.set(withTiming(Math.max(0, incrementBy), STEP));
      tone.set(withDelay(500, withTiming(1, STEP)));
    } else if (state === Twenty) {
      width.set(withTiming(0, STEP));
      tone.set(withTiming(2, STEP));
    }
  }, [state, incrementBy, width, tone]);

  const style = useAnimatedStyle(() => ({
    width: `${width.get()}%`,
    backgroundColor: interpolateColor(
      tone.get(),
      [0, 1, 2],
      [Colors.tertiaryColor, color, Colors.fandango],
    ),
  }));
  return (
    <Animated.View style={style}>
      <Gloss />
    </Animated.View>
  );
}

/** The part that is missing to reach 100. */
function TopUp({ start, incrementBy, state }: Meter) {
  const width = useSharedValue(0);
  const opacity = useSharedValue(0.8);
  const drain = useSharedValue(0);
  useEffect(() => {
    if (state === Hundred) {
      width.set(withTiming(METER_MAX_VALUE - start - incrementBy, SLOW));
      opacity.set(withDelay(500, pulse()));
    } else if (state === Twenty) {
      width.set(withTiming(0, STEP));
      drain.set(withTiming(1, STEP));
    }
  }, [state, start, incrementBy, width, opacity, drain]);

  const style = useAnimatedStyle(() => ({
    width: `${width.get()}%`,
    opacity: opacity.get(),
    backgroundColor: interpolateColor(drain.get(), [0, 1], [Colors.primaryColor, Colors.fandango]),
  }));
  return (
    <Animated.View style={style}>
      <Gloss />
    </Animated.View>
  );
}

function Score({ start, incrementBy, state }: Meter) {
  const final = start + incrementBy;
  const [hasCounted, setCounted] = useState(false);
  // Users who continue before the number has counted up must also see the new score at the end.
  if (state > Increment && !hasCounted) setCounted(true);
  const progress = useSharedValue(0);
  useEffect(() => {
    if (state !== Increment) return;
    progress.set(withDelay(500, withSequence(withTiming(1), withTiming(2))));
    const timer = setTimeout(() => setCounted(true), 1000);
    return () => clearTimeout(timer);
  }, [state, progress]);

  const increaseAnimation = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0, 1, 2], [0, 1, 0]),
    transform: [{ translateY: -14 * progress.get() }],
  }));
  const shown = { [Hundred]: METER_MAX_VALUE, [Twenty]: DRAINED }[state as number];
  return (
    <MeterNumber
      isUser
      percentage={shown ?? (hasCounted ? final : start)}
      increaseBy={incrementBy}
      increaseAnimation={increaseAnimation}
    />
  );
}

interface Props {
  percentage: number;
  incrementBy: number;
  animationState: OnboardingMeterAnimationState;
}

/** The user's bar in the explanation. It ignores new scores in the cache. */
export const FirstSeenOnboardingUserMeter = memo(function FirstSeenOnboardingUserMeter({
  percentage,
  incrementBy,
  animationState: state,
}: Props) {
  const [start] = useState(percentage);
  const [wasDrained, setDrained] = useState(false);
  if (state === Twenty && !wasDrained) setDrained(true);

  const final = start + incrementBy;
  const color = isLow(final) ? Colors.fandango : Colors.primaryColor;
  const meter = { start, incrementBy, state };
  const isMarked = wasDrained || state === Twenty;
  return (
    <Row inline="p:4 pr:8 mb:10 br:30 bg:@primaryColorLight">
      <MeterContainer
        isUser
        showAlert={state === Twenty || (state !== Hundred && isLow(final))}
        MiddleLayer={
          // Marks the real score while the bar shows another one.
          <Column
            inline="pos:absolute t:0 b:0 l:0"
            style={{ width: isMarked ? `${final}%` : 0, backgroundColor: withAlpha(color, 0.3) }}
          />
        }
      >
        <Level {...meter} color={color} />
        <Increase {...meter} color={color} />
        <TopUp {...meter} />
      </MeterContainer>
      <Score {...meter} />
    </Row>
  );
});
