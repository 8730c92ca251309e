import { Image } from '../images/Image';
import type { IconProps } from './SvgIcon';

/** Used when the name isn't in the set: then it is a picture's address, and the picture is tinted. */
export const PictureIcon = ({ icon, width, height, opacity, rotate = 0, fill }: IconProps) => (
  <Image
    source={{ uri: icon }}
    resizeMode="contain"
    placeholder={false}
    tintColor={fill}
    style={{ width, height, opacity, transform: [{ rotate: `${rotate}deg` }] }}
  />
);
