import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { parseInline, Colors } from '@/core/theme';

import { type PressableProps, Pressable } from '../pressing/Pressable';
import type { IconName } from './iconNames';
import { ICONS } from './icons';
import { PictureIcon } from './PictureIcon';
import { useIconLabel } from './useIconLabel';

/** A role of the palette, any other colour, or one of these for each path. */
export type IconColor = string | string[];

interface Choice {
  color?: IconColor;
  light?: boolean;
  original?: boolean;
}

export interface ImageIconProps extends Omit<PressableProps, 'children' | 'disabled'> {
  /** A name from the icon set, or the address of a picture that is tinted in the icon's colour. */
  icon?: IconName | `${string}/${string}`;
  size?: number;
  width?: number;
  height?: number;
  aspectRatio?: number;
  /** Degrees, clockwise. */
  rotate?: number;
  color?: IconColor;
  light?: boolean;
  /** Doesn't tint a picture. */
  original?: boolean;
  disabled?: boolean;
  /** Invisible, but keeps its space. */
  hidden?: boolean;
}

const isNamed = (icon = ''): icon is IconName => icon in ICONS;

export const ImageIcon = memo(function ImageIcon({
  icon,
  size = 24,
  width = size,
  height = size,
  aspectRatio = 1,
  rotate = 0,
  color,
  light,
  original,
  disabled,
  hidden,
  style,
  inline,
  onPress,
  ...rest
}: ImageIconProps) {
  const name = useIconLabel(icon);
  const Icon = isNamed(icon) ? ICONS[icon]() : PictureIcon;
  const drawing = (
    <Icon
      icon={icon ?? ''}
      width={width}
      height={(height || size) / aspectRatio}
      opacity={disabled ? 0.2 : hidden ? 0 : 1}
      rotate={rotate}
      {...iconColor({ color, light, original })}
    />
  );
  const look = [styles.centre, style, parseInline(inline)];

  if (!onPress) {
    return (
      <View {...rest} style={look}>
        {drawing}
      </View>
    );
  }
  return (
    <Pressable
      accessibilityLabel={name}
      onPress={onPress}
      disabled={disabled}
      hitSlop={20}
      {...rest}
      style={look}
    >
      {drawing}
    </Pressable>
  );
});

const styles = StyleSheet.create({ centre: { alignItems: 'center', justifyContent: 'center' } });

const resolve = (color: string): string => Colors[color as keyof typeof Colors] ?? color;

function iconColor({ color, light, original }: Choice): {
  fill?: string;
  fills?: string[];
} {
  if (original) return {};
  if (light) return { fill: Colors.light };
  if (!color) return { fill: Colors.dark };
  return Array.isArray(color) ? { fills: color.map(resolve) } : { fill: resolve(color) };
}
