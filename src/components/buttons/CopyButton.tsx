import { useClipboard } from '@/core/hooks';

import type { IconColor } from '../icons/iconColor';
import { ImageIcon } from '../icons/ImageIcon';
import { useIconLabel } from '../icons/useIconLabel';
import { Pressable } from '../pressing/Pressable';

interface CopyButtonProps {
  value: string;
  color?: IconColor;
  /** Called once the value is on the clipboard. */
  onCopy?: () => void;
}

export function CopyButton({ value, color, onCopy }: CopyButtonProps) {
  const { setClipboard } = useClipboard();
  const copy = async () => {
    if (await setClipboard(value)) onCopy?.();
  };
  return (
    <Pressable
      testID="copy_button_cta"
      hitSlop={10}
      accessibilityLabel={useIconLabel('copyIcon')}
      onPress={copy}
    >
      <ImageIcon icon="copyIcon" color={color} />
    </Pressable>
  );
}
