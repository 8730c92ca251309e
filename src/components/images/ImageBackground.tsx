import { StyleSheet } from 'react-native';

import { parseInline } from '@/core/theme';

import { Image } from './Image';
import type { ImageProps } from './Image';

export const ImageBackground = ({ style, inline, ...rest }: ImageProps) => (
  <Image
    placeholder={false}
    {...rest}
    style={[StyleSheet.absoluteFill, style, parseInline(inline)]}
  />
);
