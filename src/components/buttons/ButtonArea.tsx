import { RectButton } from 'react-native-gesture-handler';

import { android } from '@/lib/config';

import { Pressable, type PressableProps } from '../pressing/Pressable';

interface ButtonAreaProps extends PressableProps {
  rect?: boolean;
  onPress: () => void;
}

/** The touchable part of a button. With `rect`, Android uses the gesture library's own touchable. */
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
