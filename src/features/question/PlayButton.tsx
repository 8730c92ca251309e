import { memo, useState } from 'react';
import { Keyboard } from 'react-native';

import { Button } from '@/components';
import type { InlineStyle } from '@/core/theme';

export const PLAY_BUTTON_HEIGHT = 50;
/** By then the player covers the button. */
const COVERED_MS = 400;

interface Props {
  onPress: () => void;
  /** Places it. */
  inline?: InlineStyle;
}

/** Starts an expert's video, and from then on offers to see it again. */
export const PlayButton = memo(function PlayButton({ onPress, inline }: Props) {
  const [wasPlayed, setWasPlayed] = useState(false);
  const press = () => {
    Keyboard.dismiss();
    onPress();
    setTimeout(() => setWasPlayed(true), COVERED_MS);
  };
  return (
    <Button
      short
      icon={wasPlayed ? 'replayIcon' : 'playIcon'}
      iconSize={16}
      tr={wasPlayed ? 'guided-conversations.replay' : 'guided-conversations.play'}
      onPress={press}
      inline={[`br:50 h:${PLAY_BUTTON_HEIGHT} mnw:105 z:2`, inline]}
    />
  );
});
