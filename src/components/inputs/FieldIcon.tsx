import { useClipboard } from '@/core/hooks';

import { ImageIcon, type IconColor } from '../icons/ImageIcon';
import { useIconLabel } from '../icons/useIconLabel';
import { Pressable } from '../pressing/Pressable';
import type { LabelProps } from '../text/Label';

export interface FieldIconProps {
  /** A button that copies the value, instead of the icon. */
  copy?: boolean;
  onCopy?: () => void;
  hideIcon?: boolean;
  /** What is wrong with the value. */
  errorTr?: LabelProps['tr'];
  value?: string;
  color: string;
}

export function FieldIcon({ copy, onCopy, hideIcon, errorTr, value = '', color }: FieldIconProps) {
  if (copy) return <CopyButton value={value} color={color} onCopy={onCopy} />;
  if (errorTr) return <ImageIcon icon="closeIcon" color="highlight" />;
  if (hideIcon) return null;
  return <ImageIcon icon="editIcon" color={color} />;
}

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
