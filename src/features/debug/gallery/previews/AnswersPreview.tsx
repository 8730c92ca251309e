import { useState } from 'react';

import { ScrollView } from '@/components';
import { EmojiPicker, PartnerBubbleRow, UserBubbleRow } from '@/features/shared';

import { showClicked } from './showClicked';
import { Specimen } from './Specimen';

const answer = 'An answer that is long enough to go on in a second line.';

/** The answers of a conversation; a reaction to the partner's can be chosen. */
export function AnswersPreview() {
  const [reaction, setReaction] = useState<string>();
  const [isPicking, setPicking] = useState(false);
  const react = () => setPicking(true);

  return (
    <ScrollView inline="pv:20">
      <Specimen name="UserBubbleRow: first, edited, with a reaction">
        <UserBubbleRow first answer={answer} partnerName="Ben" onEdit={showClicked} />
        <UserBubbleRow edited answer="Short" partnerName="Ben" onEdit={showClicked} />
        <UserBubbleRow editable={false} answer={answer} partnerName="Ben" reaction="❤️" />
      </Specimen>
      <Specimen name="PartnerBubbleRow: locked, first, edited">
        <PartnerBubbleRow first showLocked answer={answer} />
        <PartnerBubbleRow first answer={answer} reaction={reaction} addReaction={react} />
        <PartnerBubbleRow edited answer="Short" reaction={reaction} addReaction={react} />
      </Specimen>
      <EmojiPicker
        visible={isPicking}
        onDismiss={() => setPicking(false)}
        onSelected={emoji => {
          setReaction(emoji);
          setPicking(false);
        }}
      />
    </ScrollView>
  );
}
