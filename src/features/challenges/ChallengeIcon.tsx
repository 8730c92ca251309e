import { memo } from 'react';

import { Column } from '@/components';
import { Path, Svg } from '@/components/svg';
import { Colors, Styles } from '@/core/theme';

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
