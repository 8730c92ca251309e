import { useEventListener } from 'expo';
import { useEffect, useState, type PropsWithChildren } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Filler, Gradient, ImageIcon, Label, Row } from '@/components';
import { Colors, parseInline, withAlpha } from '@/core/theme';

import { formatSecondsToTimestamp } from './formatSecondsToTimestamp';
import { SeekSlider } from './SeekSlider';
import type { Playback } from './usePlayback';

const dark = Colors.black;
const clear = withAlpha(Colors.black, 0);

interface Props {
  isVisible: boolean;
  playback: Playback;
  /** A control was used. */
  onUse: () => void;
  onSeeking: (isSeeking: boolean) => void;
  onClose: () => void;
}

/** The bars at the top and bottom of a video. */
export function VideoControls({ isVisible, playback, onUse, onSeeking, onClose }: Props) {
  const { muted, isPaused, toggleMuted, togglePaused } = playback;
  const using = (act: () => void) => () => {
    act();
    onUse();
  };
  return (
    <>
      <Bar isVisible={isVisible} onUse={onUse} inline="@top">
        <Gradient colors={[dark, clear]} inline="@top h:100" />
        <Filler above />
        <Row between inline="pt:10 ph:20 pb:20">
          <ImageIcon
            icon={muted ? 'muteOn' : 'muteOff'}
            light
            hitSlop={30}
            onPress={using(toggleMuted)}
          />
          <ImageIcon icon="closeIcon" light hitSlop={30} onPress={onClose} />
        </Row>
      </Bar>
      <Bar isVisible={isVisible} onUse={onUse} inline="@bottom">
        <Gradient colors={[clear, dark]} inline="@bottom h:100" />
        <Row inline="pt:20 ph:20 pb:10">
          <ImageIcon
            icon={isPaused ? 'playIcon' : 'pauseIcon'}
            size={14}
            light
            hitSlop={30}
            onPress={using(togglePaused)}
            inline="mr:15"
          />
          <Position playback={playback} onSeeking={onSeeking} />
        </Row>
        <Filler below />
      </Bar>
    </>
  );
}

interface BarProps extends PropsWithChildren, Pick<Props, 'isVisible' | 'onUse'> {
  inline: string;
}

/** Screen readers and the keyboard can still reach it in browsers while it is hidden. */
function Bar({ isVisible, onUse, inline, children }: BarProps) {
  const opacity = useSharedValue(1);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  useEffect(() => opacity.set(withTiming(isVisible ? 1 : 0)), [isVisible, opacity]);
  return (
    <Animated.View
      onFocus={onUse}
      pointerEvents={isVisible ? 'auto' : 'none'}
      style={[parseInline(inline), fade]}
    >
      {children}
    </Animated.View>
  );
}

/** A component of its own, so that playing rerenders only this. */
function Position({ playback, onSeeking }: Pick<Props, 'playback' | 'onSeeking'>) {
  const { player, getDuration, seek } = playback;
  const duration = getDuration();
  const [time, setTime] = useState(player.currentTime);
  useEventListener(player, 'timeUpdate', ({ currentTime }) => setTime(currentTime));

  const seekTo = (seconds: number) => {
    seek(seconds);
    setTime(seconds);
  };
  return (
    <>
      <Label videoTimestamp white number inline="w:34">
        {formatSecondsToTimestamp(time)}
      </Label>
      <SeekSlider time={time} duration={duration} onSeek={seekTo} onSeeking={onSeeking} />
      <Label videoTimestamp white number inline="w:34">
        {formatSecondsToTimestamp(duration)}
      </Label>
    </>
  );
}
