import { setStringAsync } from 'expo-clipboard';

import { ImageIcon } from '../icons/ImageIcon';
import type { IconColor } from '../icons/iconColor';
import { useIconLabel } from '../icons/useIconLabel';

import { Pressable } from './Pressable';

export interface CopyButtonProps {
  value: string;
  color?: IconColor;
  /** Called once the value is on the clipboard. */
  onCopy?: () => void;
}

export function CopyButton({ value, color, onCopy }: CopyButtonProps) {
  const copy = async () => {
    await setStringAsync(value);
    onCopy?.();
  };
  return (
    <Pressable
      testID="copy_button_cta"
      accessibilityLabel={useIconLabel('copyIcon')}
      onPress={copy}
    >
      <ImageIcon icon="copyIcon" color={color} />
    </Pressable>
  );
}
