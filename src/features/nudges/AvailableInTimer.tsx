import { memo, useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Label } from '@/components';
import { useSecondsUntil } from '@/core/hooks';
import type { InlineStyle } from '@/core/theme';

interface CountdownProps {
  /** When the next nudge may be sent, in milliseconds since the epoch. */
  availableAt: number;
  inline?: InlineStyle;
  onTimeIsUp: () => void;
}

function Countdown({ availableAt, inline, onTimeIsUp }: CountdownProps) {
  const left = useSecondsUntil(availableAt, onTimeIsUp);
  const minutes = Math.floor(left / 60);
  return (
    <Label
      inline={inline}
      tr={
        minutes ? 'conversations.nudge_countdown_minutes' : 'conversations.nudge_countdown_seconds'
      }
      trOptions={{ minutes, seconds: left % 60 }}
    />
  );
}

/** Unfolds under the button while there is something to wait for. */
export const AvailableInTimer = memo(function AvailableInTimer({
  visible,
  inline = 'mt:6',
  ...countdown
}: CountdownProps & { visible: boolean }) {
  const shown = useSharedValue(visible ? 1 : 0);
  useEffect(() => {
    shown.set(withTiming(visible ? 1 : 0));
  }, [shown, visible]);

  const fold = useAnimatedStyle(() => ({ opacity: shown.get(), maxHeight: 35 * shown.get() }));
  return (
    <Animated.View style={fold}>
      {visible ? <Countdown inline={inline} {...countdown} /> : null}
    </Animated.View>
  );
});
