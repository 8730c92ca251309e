import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Column, Image, ImageIcon } from '@/components';
import { Colors, withAlpha, type InlineStyle } from '@/core/theme';
import type { ContentImage } from '@contract/content';

import { ChallengeIcon } from './ChallengeIcon';

/** A shield: nearly square corners above, a half circle below. */
const shield = (size: number): ViewStyle => ({
  width: size,
  height: size,
  borderTopStartRadius: size * 0.05,
  borderTopEndRadius: size * 0.05,
  borderBottomStartRadius: size / 2,
  borderBottomEndRadius: size / 2,
});

/** A badge that was earned. */
export const ImageBadge = memo(function ImageBadge({
  image,
  size = 80,
}: {
  image: ContentImage;
  size?: number;
}) {
  return (
    <Column inline="@center ov:hidden bg:@primaryColorLight" style={shield(size)}>
      <Image image={image} placeholder={false} inline="w:100% ar:1" />
    </Column>
  );
});

const PALE = withAlpha(Colors.dark, 0.15);

/** Shown in place of a badge that isn't earned yet. */
export const PlaceholderBadge = ({ size, border = false }: { size: number; border?: boolean }) => (
  <Column
    inline="@center ov:hidden bg:@primaryColorLight"
    style={[shield(size), { borderWidth: border ? 1 : 0, borderColor: PALE }]}
  >
    <ChallengeIcon size={size * 0.85} color1={PALE} color2={PALE} />
  </Column>
);

interface WithDecorProps {
  color: string;
  image: ContentImage;
  inline?: InlineStyle;
  style?: StyleProp<ViewStyle>;
}

export const ImageBadgeWithDecor = memo(function ImageBadgeWithDecor({
  color,
  image,
  inline,
  style,
}: WithDecorProps) {
  return (
    <Column inline={['@center', inline]} style={style}>
      <Column inline="w:180 h:180 @center">
        <ImageIcon icon="challengeBadgeDecor" size={180} color={color} inline="@fill" />
        <ImageBadge image={image} />
      </Column>
    </Column>
  );
});
