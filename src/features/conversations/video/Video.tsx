import { VideoView } from 'expo-video';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Column, Image, Loading, StatusBar } from '@/components';
import { Colors } from '@/core/theme';
import { ios } from '@/lib/config';
import type { Guide } from '@contract/content';

import { TapZones } from './TapZones';
import { useControlsVisibility } from './useControlsVisibility';
import { usePlayback, type VideoEnd } from './usePlayback';
import { VideoControls } from './VideoControls';

export interface VideoProps {
  guide: Guide;
  onStart: () => void;
  onClose: (end: VideoEnd) => void;
  onError: (error: unknown) => void;
}

/** The video with its controls. It always starts from the beginning. */
export function Video({ guide, onStart, onClose, onError }: VideoProps) {
  const playback = usePlayback({ guide, onStart, onEnd: onClose, onError });
  const [isSeeking, setSeeking] = useState(false);
  const [hasPicture, setHasPicture] = useState(false);
  const controls = useControlsVisibility(playback.isPaused || isSeeking);

  return (
    <Column inline="f:1 bg:@black">
      <StatusBar light hidden={ios() && !controls.isVisible} />
      <VideoView
        player={playback.player}
        nativeControls={false}
        playsInline
        contentFit="cover"
        onFirstFrameRender={() => setHasPicture(true)}
        style={styles.video}
      />
      {hasPicture ? null : (
        <Image source={{ uri: guide.screenshotUrl }} placeholder={false} inline="@abs" />
      )}
      {playback.isLoading ? <Loading fill transparent color={Colors.light} /> : null}
      <TapZones playback={playback} controls={controls} />
      <VideoControls
        isVisible={controls.isVisible}
        playback={playback}
        onUse={controls.use}
        onSeeking={setSeeking}
        onClose={() => onClose(playback.getEnd())}
      />
    </Column>
  );
}

const styles = StyleSheet.create({
  video: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
