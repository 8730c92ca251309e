import { Image as PlatformImage } from 'expo-image';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { Ref } from 'react';

import { lazyPart } from '@/core/lazyParts';
import { logError } from '@/core/logging';
import { useShowErrorAlert } from '@/navigation/alerts';
import { useNavigationOptions } from '@/navigation/stacks';
import type { Guide } from '@contract/content';

import type { VideoEnd } from './usePlayback';

export interface VideoHandle {
  /** Opens the video. `onPlaying` is called if it can be played, as soon as it does. */
  play: (onPlaying: () => void) => void;
}

interface Props {
  guide: Guide;
  /** Playback begins. */
  onStart: () => void;
  /** Called when the user closes the video and when it has ended. */
  onClose: (end: VideoEnd) => void;
  ref?: Ref<VideoHandle>;
}

const VideoDialog = lazyPart(() => import('./VideoDialog').then(module => module.VideoDialog));

/** An expert's video in full screen. Renders nothing until `play` is called. */
export function GuidedVideoPlayer({ guide, onStart, onClose, ref }: Props) {
  const [isOpen, setOpen] = useState(false);
  const { setGestureEnabled } = useNavigationOptions();
  const showErrorAlert = useShowErrorAlert();
  const { screenshotUrl } = guide;

  const reportPlaying = useRef<() => void>(undefined);
  useImperativeHandle(
    ref,
    () => ({
      play(onPlaying) {
        reportPlaying.current = onPlaying;
        setOpen(true);
      },
    }),
    [],
  );
  // A swipe would go back from the screen below.
  useEffect(() => {
    if (!isOpen) return;
    setGestureEnabled({ gestureEnabled: false });
    return () => setGestureEnabled({ gestureEnabled: true });
  }, [isOpen, setGestureEnabled]);
  // The first failure may only mean that the app is offline. If it also fails with fresh data, it is logged.
  const hasFailed = useRef(false);
  useEffect(() => {
    const fail = () => {
      if (hasFailed.current)
        logError(screenshotUrl, 'error prefetching video screenshot after data refresh');
      hasFailed.current = true;
    };
    PlatformImage.prefetch(screenshotUrl).then(isThere => isThere || fail(), fail);
  }, [screenshotUrl]);

  const close = () => setOpen(false);
  const fail = (error: unknown) => {
    logError(error, 'error playing guided conversation video');
    showErrorAlert({ source: 'video_player', error: JSON.stringify(error) });
    close();
  };
  return (
    <VideoDialog
      isOpen={isOpen}
      guide={guide}
      onStart={() => {
        reportPlaying.current?.();
        onStart();
      }}
      onError={fail}
      onDismiss={close}
      onClose={end => {
        onClose(end);
        close();
      }}
    />
  );
}
