import { StyleSheet } from 'react-native';

import { Image } from './Image';
import type { ImageProps } from './Image';

export const ImageBackground = ({ style, ...rest }: ImageProps) => (
  <Image placeholder={false} {...rest} style={[StyleSheet.absoluteFill, style]} />
);
