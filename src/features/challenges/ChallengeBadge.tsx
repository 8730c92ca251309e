import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Column, Image, ImageIcon } from '@/components';
import { Colors, Styles, withAlpha, type InlineStyle } from '@/core/theme';
import type { ContentImage } from '@contract/content';

/** A shield: nearly square corners above, a half circle below. */
const shield = (size: number): ViewStyle => ({
  width: size,
  height: size,
  borderTopStartRadius: size * 0.05,
  borderTopEndRadius: size * 0.05,
  borderBottomStartRadius: size / 2,
  borderBottomEndRadius: size / 2,
});

interface ChallengeIconProps {
  size: number;
  /** Colour of a disc behind the icon. */
  backgroundColor?: string;
  /** Colour of the ribbon. */
  color1?: string;
  /** Colour of the shield. */
  color2?: string;
}

/** The emblem of challenges: a ribbon behind a shield with a star. */
export const ChallengeIcon = memo(function ChallengeIcon({
  size,
  backgroundColor,
  color1 = Colors.tertiaryColor,
  color2 = Colors.primaryColor,
}: ChallengeIconProps) {
  const disc = backgroundColor && [Styles.cardShadow, { backgroundColor, borderRadius: size / 2 }];
  return (
    <Column aria-hidden style={[{ width: size, height: size }, disc]}>
      <Svg width={size} height={size} viewBox="0 0 32 32">
        <Path fill={color1} d="M2 11H8V21H2L4.6 16ZM30 11H24V21H30L27.4 16Z" />
        <Path
          fill={color2}
          fillRule="evenodd"
          d="M10 6H22A1.5 1.5 0 0 1 23.5 7.5V18.5A7.5 7.5 0 0 1 8.5 18.5V7.5A1.5 1.5 0 0 1 10 6ZM16 9.6L14.4 13.2L10.5 13.6L13.4 16.2L12.6 20.1L16 18.1L19.4 20.1L18.6 16.2L21.5 13.6L17.6 13.2Z"
        />
      </Svg>
    </Column>
  );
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
