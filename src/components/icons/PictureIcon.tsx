import { Image } from '../images/Image';
import type { IconProps } from './makeIconComponent';

/** Stands in for a name that is not of the set: a picture's address, tinted like an icon. */
export const PictureIcon = ({ icon, width, height, opacity, rotate = 0, fill }: IconProps) => (
  <Image
    source={{ uri: icon }}
    resizeMode="contain"
    placeholder={false}
    tintColor={fill}
    style={{ width, height, opacity, transform: [{ rotate: `${rotate}deg` }] }}
  />
);
