import { useEffect, useState } from 'react';
import type { ViewStyle } from 'react-native';
import Animated, {
  type AnimatedStyle,
  Easing,
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { Column, Label, Row } from '@/components';
import { isLow } from '@/content/meter';
import { Colors, parseInline, type InlineStyle } from '@/core/theme';

import { Gloss, MeterContainer, personColor } from './MeterContainer';
import type { MeterStyle } from './MeterMarks';

interface NumberProps {
  percentage: number;
  increaseBy: number;
  isUser: boolean;
  /** Moves the increase up and fades it out. */
  increaseAnimation: AnimatedStyle<ViewStyle>;
}

export const MeterNumber = ({ percentage, increaseBy, isUser, increaseAnimation }: NumberProps) => (
  <Column inline="mnw:50 fs:0 ai:flex-end">
    <Label
      bodyBold
      numberOfLines={1}
      color={isLow(percentage) ? Colors.fandango : personColor(isUser)}
    >
      {`${percentage}%`}
    </Label>
    <Animated.View
      aria-hidden
      style={[{ position: 'absolute', left: 0, right: 0, opacity: 0 }, increaseAnimation]}
    >
      <Label caption2Semibold center color={Colors.tertiaryColor}>
        {`+${increaseBy}%`}
      </Label>
    </Animated.View>
  </Column>
);

/** Time for a banner to slide in and for the old score to be read. */
const START_MS = 1300;
const STEP_MS = 500;
const MOMENTS = [0, 1, 2];

interface MeterProps {
  isUser: boolean;
  /** Read only at the first render if the meter rises, as the service's next reply already contains the increase. */
  percentage: number;
  incrementBy: number;
}

function MeterFill({ isUser, percentage, incrementBy, meterStyle }: MeterProps & Look) {
  const [start] = useState(percentage);
  const isRunningLow = isLow(start + incrementBy);
  const color = isRunningLow ? Colors.fandango : personColor(isUser);
  const growth = Math.max(0, incrementBy);

  const progress = useSharedValue(0);
  useEffect(() => {
    const grow = withTiming(1, { duration: STEP_MS, easing: Easing.out(Easing.quad) });
    const settle = withTiming(2, { duration: STEP_MS, easing: Easing.linear });
    progress.set(0);
    progress.set(withDelay(START_MS, withSequence(grow, withDelay(1000, settle))));
  }, [progress, incrementBy]);

  const segment = useAnimatedStyle(() => ({
    width: `${interpolate(progress.get(), MOMENTS, [0, growth, growth])}%`,
    backgroundColor: interpolateColor(progress.get(), MOMENTS, [
      Colors.tertiaryColor,
      Colors.tertiaryColor,
      color,
    ]),
  }));
  return (
    <MeterContainer showAlert={isRunningLow} isUser={isUser} meterStyle={meterStyle}>
      <Row style={{ width: `${start}%`, backgroundColor: color }}>
        <Gloss />
      </Row>
      <Animated.View style={segment}>
        <Gloss />
      </Animated.View>
    </MeterContainer>
  );
}

function MeterPercentage({ isUser, percentage, incrementBy }: MeterProps) {
  const [shown, setShown] = useState(percentage);
  const progress = useSharedValue(0);
  useEffect(() => {
    if (incrementBy <= 0) return;
    const rise = withTiming(1, { duration: STEP_MS, easing: Easing.in(Easing.quad) });
    const fade = withTiming(2, { duration: STEP_MS, easing: Easing.linear });
    progress.set(0);
    progress.set(withDelay(START_MS, withSequence(rise, fade)));
    const timer = setTimeout(() => setShown(score => score + incrementBy), START_MS);
    return () => clearTimeout(timer);
  }, [progress, incrementBy]);

  const increaseAnimation = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), MOMENTS, [0, 1, 0]),
    transform: [{ translateY: -14 * progress.get() }],
  }));
  return (
    <MeterNumber
      percentage={shown}
      increaseBy={incrementBy}
      isUser={isUser}
      increaseAnimation={increaseAnimation}
    />
  );
}

interface Look {
  meterStyle?: MeterStyle;
}

interface Props extends Omit<MeterProps, 'incrementBy'>, Look {
  incrementBy?: number;
  inline?: InlineStyle;
}

/** One partner's score as a bar, which can grow to a new one. */
export function UserMeter({ inline, meterStyle, incrementBy = 0, ...meter }: Props) {
  const background = meter.isUser ? 'bg:@primaryColorLight' : 'bg:@lightHighlight';
  return (
    <Row
      key={incrementBy ? 'rising' : meter.percentage}
      inline={`p:4 pr:8 br:30 ${background}`}
      style={parseInline(inline)}
    >
      <MeterFill {...meter} incrementBy={incrementBy} meterStyle={meterStyle} />
      <MeterPercentage {...meter} incrementBy={incrementBy} />
    </Row>
  );
}
