import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { Colors, parseInline, Styles } from '@/core/theme';

import { Image, type ImageProps } from './Image';

interface AvatarProps extends ImageProps {
  uri?: string;
  size?: number;
}

export const Avatar = memo(function Avatar({
  uri,
  size = 24,
  inline,
  style,
  ...rest
}: AvatarProps) {
  const circle = { width: size, height: size, borderRadius: size / 2 };
  const background = { backgroundColor: Colors.primaryColorLight };
  return (
    <Image
      source={{ uri }}
      placeholder={false}
      {...rest}
      style={[Styles.lowShadow, background, circle, parseInline(inline, style)]}
    />
  );
});

export const ImageBackground = ({ style, inline, ...rest }: ImageProps) => (
  <Image
    placeholder={false}
    {...rest}
    style={[StyleSheet.absoluteFill, style, parseInline(inline)]}
  />
);
