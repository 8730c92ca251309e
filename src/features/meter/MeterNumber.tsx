import type { ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';

import { Column, Label } from '@/components';
import { isLow } from '@/content/meter';
import { Colors } from '@/core/theme';

import { personColor } from './MeterContainer';

interface Props {
  percentage: number;
  increaseBy: number;
  isUser: boolean;
  /** Lets the increase rise and fade. */
  increaseAnimation: AnimatedStyle<ViewStyle>;
}

export const MeterNumber = ({ percentage, increaseBy, isUser, increaseAnimation }: Props) => (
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
