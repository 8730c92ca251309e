import { memo } from 'react';

import { Banner, Button, Column, ImageIcon, Label, Pressable, Row } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { useTranslation, type TextKey, type TextOptions } from '@/core/texts';
import { Colors, type InlineStyle } from '@/core/theme';
import { useScreenNavigation } from '@/navigation/routes';

import { PartnerBubbleTip } from './answers/BubbleTip';

interface PairingCardProps {
  tr: TextKey;
  trOptions?: TextOptions;
  btnTr: TextKey;
  inline?: InlineStyle;
  /** The place from which the user opens pairing. */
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

const SOURCE = 'question';

/**
 * Shown in place of the partner's answer. `onPress` replaces the pairing
 * screen, for use inside the pairing flow.
 */
export function PairBubble({ onPress }: { onPress?: () => void }) {
  const { goToPairing } = useScreenNavigation();
  const pair = onPress ?? (() => goToPairing(SOURCE));
  return (
    <Row top inline="pt:20 ml:20 mr:40">
      <PairingIcon size={40} onPress={pair} />
      <Row top inline="mt:20 ml:4 f:1">
        <PartnerBubbleTip />
        <Pressable onPress={pair} inline="f:1">
          <Column inline="bg:@highlight br:16 btlr:0 pv:10 ph:16 z:1">
            <Label callout white tr="daily-question.pair_title" />
          </Column>
          {onPress ? null : (
            <Column inline="@center bg:@lightHighlight mnh:56 mt:-20 pt:20 mh:10 bblr:16 bbrr:16">
              <Label
                callout
                center
                tr="daily-question.pair_cta"
                color={Colors.highlight}
                inline="pv:7"
              />
            </Column>
          )}
        </Pressable>
      </Row>
    </Row>
  );
}

interface PairingIconProps {
  /** The place from which the user opens pairing. */
  source?: string;
  size?: number;
  outline?: boolean;
  inline?: InlineStyle;
  /** Replaces opening the pairing screen. */
  onPress?: () => void;
}

/** Shown in place of the partner's avatar if there is none. A press opens pairing. */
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
