import { RectButton } from 'react-native-gesture-handler';

import { android } from '@/lib/config';

import { Pressable, type PressableProps } from '../pressing/Pressable';

interface ButtonAreaProps extends PressableProps {
  rect?: boolean;
  onPress: () => void;
}

/** What of a button is pressed. With `rect` Android draws the gesture system's own. */
export function ButtonArea({ rect, onPress, ...area }: ButtonAreaProps) {
  if (!rect || !android()) return <Pressable {...area} button onPress={onPress} />;
  return (
    <RectButton
      testID={area.testID}
      accessibilityRole="button"
      accessibilityLabel={area.accessibilityLabel}
      enabled={!area.disabled}
      onPress={onPress}
      style={area.style}
    >
      {area.children}
    </RectButton>
  );
}
