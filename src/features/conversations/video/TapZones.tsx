import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { Gradient, ImageIcon, Label } from '@/components';
import { Colors, parseInline, useViewport, withAlpha } from '@/core/theme';

import type { useControlsVisibility } from './useControlsVisibility';
import type { Playback } from './usePlayback';

const STEP = 5;
const SHOWN_MS = 500;
const SIDE_WIDTH = 150;
/** On narrow phones the zones at the sides are smaller. */
const MIDDLE_WIDTH = 200;
const shade = [withAlpha(Colors.black, 0), withAlpha(Colors.black, 0.6)] as const;

interface Props {
  playback: Playback;
  controls: ReturnType<typeof useControlsVisibility>;
}

/**
 * A tap shows or hides the controls. A double tap skips back or forward at the sides,
 * and pauses or plays in the middle.
 */
export function TapZones({ playback, controls }: Props) {
  const [skipped, setSkipped] = useState<{ direction: -1 | 1 }>();
  const skip = (direction: -1 | 1) => () => {
    playback.seekBy(direction * STEP);
    setSkipped({ direction });
  };
  useEffect(() => {
    if (!skipped) return;
    const timer = setTimeout(() => setSkipped(undefined), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [skipped]);
  const pause = () => {
    if (!playback.isPaused) controls.use();
    playback.togglePaused();
  };
  return (
    <View style={parseInline('@abs fd:row')}>
      <Zone
        side={-1}
        isSkipped={skipped?.direction === -1}
        onTap={controls.toggle}
        onDoubleTap={skip(-1)}
      />
      <Zone onTap={controls.toggle} onDoubleTap={pause} />
      <Zone
        side={1}
        isSkipped={skipped?.direction === 1}
        onTap={controls.toggle}
        onDoubleTap={skip(1)}
      />
    </View>
  );
}

interface ZoneProps {
  side?: -1 | 1;
  isSkipped?: boolean;
  onTap: () => void;
  onDoubleTap: () => void;
}

function Zone({ side, isSkipped, onTap, onDoubleTap }: ZoneProps) {
  const { width } = useViewport();
  const sideWidth = Math.min(SIDE_WIDTH, (width - MIDDLE_WIDTH) / 2);
  const double = Gesture.Tap().numberOfTaps(2).runOnJS(true).onEnd(onDoubleTap);
  const single = Gesture.Tap().maxDuration(250).runOnJS(true).onEnd(onTap);
  return (
    <GestureDetector gesture={Gesture.Exclusive(double, single)}>
      <View collapsable={false} style={side ? { width: sideWidth } : { flex: 1 }}>
        {isSkipped ? (
          <Animated.View entering={FadeIn} exiting={FadeOut} style={parseInline('f:1 @center')}>
            <Gradient overlay useAngle angle={side === 1 ? 90 : 270} colors={shade} />
            <ImageIcon icon="ffrwIcon" size={28} light rotate={side === -1 ? 180 : 0} />
            <Label
              caption1
              white
              tr="guided-conversations.timestamp_seconds"
              trOptions={{ seconds: STEP }}
            />
          </Animated.View>
        ) : null}
      </View>
    </GestureDetector>
  );
}
