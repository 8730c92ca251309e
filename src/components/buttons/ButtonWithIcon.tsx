import type { ComponentProps } from 'react';

import { ImageIcon } from '../icons/ImageIcon';
import { Button } from './Button';

interface Props extends Omit<ComponentProps<typeof Button>, 'drawIcon'> {
  /** The name of an icon or the address of a picture. */
  icon?: string;
}

/** Apart from `Button`, so that the first page doesn't wait for the icon set. */
export const ButtonWithIcon = ({ icon, iconSize = 16, ...button }: Props) => (
  <Button
    {...button}
    iconSize={iconSize}
    drawIcon={icon ? color => <ImageIcon icon={icon} size={iconSize} color={color} /> : undefined}
  />
);
