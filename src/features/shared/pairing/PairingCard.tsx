import { memo } from 'react';

import { Banner, Button } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import type { TextKey, TextOptions } from '@/core/texts';
import type { InlineStyle } from '@/core/theme';
import { useScreenNavigation } from '@/navigation/routes';

interface PairingCardProps {
  tr: TextKey;
  trOptions?: TextOptions;
  btnTr: TextKey;
  inline?: InlineStyle;
  /** Where the user comes from. */
  source?: string;
}

/** Asks users without a partner to pair. */
export const PairingCard = memo(function PairingCard({
  tr,
  trOptions,
  btnTr,
  inline,
  source,
}: PairingCardProps) {
  const { isTwained } = useCurrentPairing();
  const { goToPairing } = useScreenNavigation();
  if (isTwained) return null;
  return (
    <Banner icon="partnerPairingIcon" tr={tr} trOptions={trOptions} inline={inline}>
      <Button highlight tr={btnTr} onPress={() => goToPairing(source)} inline="as:stretch mt:20" />
    </Banner>
  );
});
