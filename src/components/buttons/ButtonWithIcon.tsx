import type { ComponentProps } from 'react';

import { ImageIcon, type ImageIconProps } from '../icons/ImageIcon';
import { Button } from './Button';

interface Props extends Omit<ComponentProps<typeof Button>, 'drawIcon'> {
  icon?: ImageIconProps['icon'];
}

/** Apart from `Button`, so that the first page doesn't wait for the icon set. */
export const ButtonWithIcon = ({ icon, iconSize = 16, ...button }: Props) => (
  <Button
    {...button}
    iconSize={iconSize}
    drawIcon={icon ? color => <ImageIcon icon={icon} size={iconSize} color={color} /> : undefined}
  />
);
