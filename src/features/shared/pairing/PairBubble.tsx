import { Column, Label, Pressable, Row } from '@/components';
import { Colors } from '@/core/theme';
import { useScreenNavigation } from '@/navigation/routes';

import { PartnerBubbleTip } from '../answers/BubbleTip';
import { PairingIcon } from './PairingIcon';

const SOURCE = 'question';

/** Stands where the partner's answer would be. */
export function PairBubble({ onPress }: { onPress?: () => void }) {
  const { goToPairing } = useScreenNavigation();
  const pair = onPress ?? (() => goToPairing(SOURCE));
  return (
    <Row top inline="pt:20 ml:20 mr:40">
      <PairingIcon size={40} onPress={pair} />
      <Row top inline="mt:20 ml:4 f:1">
        <PartnerBubbleTip />
        <Column inline="f:1">
          <Column inline="bg:@highlight br:16 btlr:0 pv:10 ph:16 z:1">
            <Label callout white tr="daily-question.pair_title" />
          </Column>
          <Pressable
            onPress={pair}
            inline="@center bg:@lightHighlight mnh:56 mt:-20 pt:20 mh:10 bblr:16 bbrr:16"
          >
            <Label
              callout
              center
              tr="daily-question.pair_cta"
              color={Colors.highlight}
              inline="pv:7"
            />
          </Pressable>
        </Column>
      </Row>
    </Row>
  );
}
