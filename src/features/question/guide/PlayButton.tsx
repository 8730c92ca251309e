import { memo, useState } from 'react';
import { Keyboard } from 'react-native';

import { ButtonWithIcon } from '@/components';
import type { InlineStyle } from '@/core/theme';
import type { VideoHandle } from '@/features/conversations';

export const PLAY_BUTTON_HEIGHT = 50;

interface PlayButtonProps {
  onPress: VideoHandle['play'];
  /** Style for its position. */
  inline?: InlineStyle;
}

/** Plays an expert's video. After the first time it offers to watch it again. */
export const PlayButton = memo(function PlayButton({ onPress, inline }: PlayButtonProps) {
  const [wasPlayed, setWasPlayed] = useState(false);
  const press = () => {
    Keyboard.dismiss();
    onPress(() => setWasPlayed(true));
  };
  return (
    <ButtonWithIcon
      short
      icon={wasPlayed ? 'replayIcon' : 'playIcon'}
      iconSize={16}
      tr={wasPlayed ? 'guided-conversations.replay' : 'guided-conversations.play'}
      onPress={press}
      inline={[`br:50 h:${PLAY_BUTTON_HEIGHT} mnw:105 z:2`, inline]}
    />
  );
});
