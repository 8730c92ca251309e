import { memo } from 'react';

import { ImageIcon, Pressable } from '@/components';
import { useTranslation } from '@/core/texts';
import type { InlineStyle } from '@/core/theme';
import { useScreenNavigation } from '@/navigation/routes';

interface PairingIconProps {
  /** Where the user comes from. */
  source?: string;
  size?: number;
  outline?: boolean;
  inline?: InlineStyle;
  /** Instead of opening pairing. */
  onPress?: () => void;
}

/** In the partner's place while there is none: opens pairing. */
export const PairingIcon = memo(function PairingIcon({
  source = 'quiz',
  size = 24,
  outline = false,
  inline,
  onPress,
}: PairingIconProps) {
  const t = useTranslation();
  const { goToPairing } = useScreenNavigation();
  return (
    <Pressable
      accessibilityRole="imagebutton"
      accessibilityLabel={t('daily-question.pair_cta')}
      testID="pairing_icon"
      onPress={onPress ?? (() => goToPairing(source))}
      style={{ width: size, height: size, borderRadius: size / 2 }}
      inline={[
        '@center bg:@backgroundColor',
        outline ? 'bw:1 bc:@primaryColorLight' : '@lowShadow',
        inline,
      ]}
    >
      <ImageIcon icon="partnerPairingIcon" size={size / 2} />
    </Pressable>
  );
});
