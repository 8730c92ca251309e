import { CopyButton } from '../buttons/CopyButton';
import { ImageIcon } from '../icons/ImageIcon';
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
