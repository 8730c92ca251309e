import { useEvent, useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer } from 'expo-video';
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { AppState, Platform } from 'react-native';

import { android } from '@/lib/config';
import type { Guide } from '@contract/content';

export interface VideoEnd {
  /** From 0 to 1. */
  progress: number;
  muted: boolean;
}

const prepare = (player: VideoPlayer) => {
  player.timeUpdateEventInterval = 0.5;
  player.bufferOptions = { minBufferForPlayback: 2 };
};

const moveTo = (player: VideoPlayer, seconds: number) => {
  player.currentTime = seconds;
};
const mute = (player: VideoPlayer, muted: boolean) => {
  player.muted = muted;
};

interface Options {
  guide: Guide;
  onStart: () => void;
  onEnd: (end: VideoEnd) => void;
  onError: (error: unknown) => void;
}

/** Plays a video from the beginning and reports its state. */
export function usePlayback({ guide, onStart, onEnd, onError }: Options) {
  const player = useVideoPlayer(guide.videoUrl, prepare);
  // Browsers may refuse to play. Safari does if the press was too long ago, for example because this code loaded slowly.
  const { isPlaying } = useEvent(player, 'playingChange', { isPlaying: Platform.OS !== 'web' });
  const { status } = useEvent(player, 'statusChange', { status: player.status });
  const [muted, setMuted] = useState(false);
  const hasStarted = useRef(false);
  /** Whether the video was paused on purpose. The player doesn't report that while it loads. */
  const [isHeld, setHeld] = useState(false);
  // Waiting for the network doesn't count as paused.
  const isPaused = isHeld || (!isPlaying && status !== 'loading');
  const isLoading = !isPaused && status !== 'readyToPlay';
  const setPaused = useCallback(
    (paused: boolean) => {
      setHeld(paused);
      if (paused) player.pause();
      else player.play();
    },
    [player],
  );

  // Browsers can only play a video that is already mounted.
  useEffect(() => player.play(), [player]);
  // A layout effect, as it has to run before the player is released.
  useLayoutEffect(() => () => void (player.timeUpdateEventInterval = 0), [player]);
  // Android leaves a video playing behind the notifications, and continues it when the app returns.
  useEffect(() => {
    if (!android()) return undefined;
    const subscription = AppState.addEventListener('blur', () => setPaused(true));
    return () => subscription.remove();
  }, [setPaused]);

  useEventListener(player, 'statusChange', change => {
    if (change.status === 'error') onError(change.error);
    if (change.status !== 'readyToPlay' || hasStarted.current) return;
    hasStarted.current = true;
    onStart();
  });
  useEventListener(player, 'playToEnd', () => onEnd({ progress: 1, muted }));

  const getDuration = useCallback(
    () => guide.videoDuration || player.duration || 0,
    [guide, player],
  );
  const seek = useCallback(
    (seconds: number) => moveTo(player, Math.min(Math.max(seconds, 0), getDuration())),
    [player, getDuration],
  );

  return {
    player,
    isLoading,
    isPaused,
    muted,
    getDuration,
    seek,
    seekBy: (seconds: number) => seek(player.currentTime + seconds),
    togglePaused: () => setPaused(!isPaused),
    toggleMuted() {
      mute(player, !muted);
      setMuted(!muted);
    },
    getEnd(): VideoEnd {
      const progress = player.currentTime / getDuration() || 0;
      return { progress: Math.min(Number(progress.toFixed(3)), 1), muted };
    },
  };
}

export type Playback = ReturnType<typeof usePlayback>;
