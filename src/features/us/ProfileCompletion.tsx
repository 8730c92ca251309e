import { useEffect } from 'react';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';

import { Column, ImageIcon, Label } from '@/components';
import { Colors } from '@/core/theme';
import { useEffectEvent } from '@/lib/hooks';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

const SIZE = 74;
const STROKE = 4;
const RADIUS = (SIZE - STROKE) / 2;
const LENGTH = 2 * Math.PI * RADIUS;
const FILLING_MS = 750;

interface Props {
  /** Percent. */
  size: number;
  /** Called after each animation, with whether it has finished. */
  onCompletion: (finished: boolean) => void;
}

/** A ring that shows how complete the profile is. */
export function ProfileCompletion({ size, onCompletion }: Props) {
  const filled = useSharedValue(0);
  const onEnd = useEffectEvent(onCompletion);
  const color = size === 100 ? Colors.tertiaryColor : Colors.primaryColor;

  useEffect(() => {
    const timing = {
      duration: FILLING_MS,
      easing: Easing.inOut(Easing.quad),
      reduceMotion: ReduceMotion.System,
    };
    filled.set(withTiming(size / 100, timing, finished => scheduleOnRN(onEnd, Boolean(finished))));
  }, [filled, size]);
  const arc = useAnimatedProps(() => ({ strokeDashoffset: LENGTH * (1 - filled.get()) }));

  const ring = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, fill: 'none', strokeWidth: STROKE };
  return (
    <Column
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={`${Math.trunc(size)}%`}
      inline={`w:${SIZE} h:${SIZE} @center`}
    >
      <Svg
        width={SIZE}
        height={SIZE}
        style={{ position: 'absolute', transform: [{ rotate: '-90deg' }] }}
        aria-hidden
      >
        <Circle {...ring} stroke={Colors.primaryColor} strokeOpacity={0.2} />
        <AnimatedCircle
          {...ring}
          animatedProps={arc}
          stroke={color}
          strokeLinecap="round"
          strokeDasharray={[LENGTH, LENGTH]}
        />
      </Svg>
      <Column inline="w:58 h:58 br:29 bg:@backgroundColor @center">
        <Column>
          <ImageIcon icon="profile" size={24} color={color} />
          {size < 100 ? (
            <Column inline="pos:absolute t:-8 r:-12 w:20 h:20 br:10 bw:2 bc:@primaryColorLight bg:@fandango @center">
              <Label caption1 bold white>
                !
              </Label>
            </Column>
          ) : null}
        </Column>
        <Label bodyBold color={color}>{`${Math.trunc(size)}%`}</Label>
      </Column>
    </Column>
  );
}
