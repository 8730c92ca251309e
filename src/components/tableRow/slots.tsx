import type { ReactNode } from 'react';

import { Colors } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';

import { Switch } from '../choices/Switch';
import { ImageIcon } from '../icons/ImageIcon';
import type { ImageIconProps } from '../icons/ImageIcon';
import { Label } from '../text/Label';
import type { LabelProps } from '../text/Label';

interface TextSlot {
  tr?: LabelProps['tr'];
  children?: ReactNode;
}

export const Title = ({ tr, inline, children }: TextSlot & { inline?: InlineStyle }) => (
  <Label callout semibold tr={tr} inline={inline}>
    {children}
  </Label>
);

export const Caption = ({ tr, children }: TextSlot) => (
  <Label caption1 lightest tr={tr} inline="pb:10">
    {children}
  </Label>
);

interface ToggleSlot {
  value?: boolean;
  disabled?: boolean;
  onChange: (value: boolean) => void;
  accessibilityLabel?: string;
}

export const Toggle = ({ value = false, onChange, ...rest }: ToggleSlot) => (
  <Switch
    {...rest}
    isChecked={value}
    color={Colors.tertiaryColor}
    onChange={() => onChange(!value)}
  />
);

export const Icon = ({
  icon,
  size = 24,
  color,
}: Pick<ImageIconProps, 'icon' | 'size' | 'color'>) => (
  <ImageIcon icon={icon} size={size} color={color} />
);
