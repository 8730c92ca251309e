import { useState } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import { Column } from '@/components';
import { useTranslation } from '@/core/texts';
import { parseInline } from '@/core/theme';

import { formatSecondsToTimestamp } from './formatSecondsToTimestamp';

const STEP = 5;

/** The keys that move a slider, as browsers' own sliders have them. */
const STEPS: Record<string, number> = {
  ArrowRight: STEP,
  ArrowUp: STEP,
  ArrowLeft: -STEP,
  ArrowDown: -STEP,
};

interface Props {
  /** In seconds, as the duration. */
  time: number;
  duration: number;
  onSeek: (time: number) => void;
  /** Called when the user starts and stops dragging. */
  onSeeking: (isSeeking: boolean) => void;
}

/** Shows the position in a video. Tapping or dragging seeks. */
export function SeekSlider({ time, duration, onSeek, onSeeking }: Props) {
  const t = useTranslation();
  const [width, setWidth] = useState(1);
  const [held, setHeld] = useState<number>();
  const shown = Math.min(held ?? time / duration, 1) || 0;

  const placeOf = ({ x }: { x: number }) => Math.min(Math.max(x / width, 0), 1);
  const drag = Gesture.Pan()
    .runOnJS(true)
    .minDistance(0)
    .onBegin(event => {
      onSeeking(true);
      setHeld(placeOf(event));
    })
    .onUpdate(event => setHeld(placeOf(event)))
    .onFinalize(event => {
      onSeek(placeOf(event) * duration);
      setHeld(undefined);
      onSeeking(false);
    });

  const keyboard = {
    tabIndex: 0,
    onKeyDown({ nativeEvent }: { nativeEvent: { key: string } }) {
      const step = STEPS[nativeEvent.key];
      if (step) onSeek(time + step);
    },
  } as const;
  const filled = `${shown * 100}%` as const;
  return (
    <GestureDetector gesture={drag}>
      <View
        accessible
        role="slider"
        accessibilityLabel={t('accessibility.progress')}
        aria-valuemin={0}
        aria-valuemax={Math.round(duration)}
        aria-valuenow={Math.round(time)}
        aria-valuetext={formatSecondsToTimestamp(time)}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          onSeek(time + (nativeEvent.actionName === 'increment' ? STEP : -STEP))
        }
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        {...keyboard}
        style={parseInline('f:1 h:44 jc:center mh:10')}
      >
        <Column inline="h:4 br:5 bg:@textColorLight">
          <Column inline="h:4 br:5 bg:@backgroundColor" style={{ width: filled }} />
        </Column>
        <Column
          inline="pos:absolute w:14 h:14 br:7 ml:-7 bg:@backgroundColor"
          style={{ left: filled }}
        />
      </View>
    </GestureDetector>
  );
}
