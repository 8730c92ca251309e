import { useState } from 'react';

import { Column, Row, ScrollView } from '@/components';
import { Colors } from '@/core/theme';
import {
  AnsweredCounter,
  CompletedIcon,
  CoupleGameBackground,
  HighlightLabel,
  PairBubble,
  PairingCard,
  PairingIcon,
  PartnerIcon,
  PrivacyDisclaimer,
  UserAvatar,
  UserAvatars,
  UserBubble,
  EmojiPicker,
  PartnerBubbleRow,
  UserBubbleRow,
} from '@/features/shared';

import { Specimen, showClicked } from './Specimen';

const photo = { url: 'https://picsum.photos/300' };

/** How the user and the partner are shown, with and without a partner. */
export const CouplePreview = () => (
  <ScrollView inline="pv:20">
    <Specimen name="UserBubble" inline="ph:20">
      <Row between>
        <UserBubble isUser name="Ann" size={16} />
        <UserBubble name="Ben" size={24} completed />
        <UserBubble isUser size={32} started />
        <UserBubble name="🦊" size={40} borderColor={Colors.passion3} suggested />
        <UserBubble name="Ben" size={50} opacity={0.4} locked />
        <UserBubble isUser name="Ann" size={70} />
      </Row>
    </Specimen>
    <Specimen name="UserAvatar with a photo, UserAvatars" inline="ph:20">
      <Row between>
        <UserAvatar isUser sourceImg={photo} size={24} />
        <UserAvatar sourceImg={photo} size={48} completed />
        <UserAvatars showMe showPartner userCompleted partnerLocked />
        <UserAvatars showMe showPartner withPartnerBorder size={48} showCompleted />
      </Row>
    </Specimen>
    <Specimen name="PartnerIcon, PairingIcon, CompletedIcon" inline="ph:20">
      <Row between>
        <PartnerIcon partner waiting size={64} />
        <PartnerIcon partner done size={24} />
        <PairingIcon size={72} outline />
        <PairingIcon size={40} />
      </Row>
      <CompletedIcon inline="mt:10" />
    </Specimen>
    <Specimen name="AnsweredCounter, HighlightLabel, PrivacyDisclaimer" inline="ph:20">
      <Column inline="h:40 br:4 bg:@secondaryColor" />
      <AnsweredCounter count={12345} />
      <HighlightLabel
        title2
        tr="game.start_title"
        highlightTr="game.start_title_highlight"
        highlightProps={{ color: Colors.primaryColor }}
        inline="mt:20"
      />
      <PrivacyDisclaimer shouldShow />
    </Specimen>
    <Specimen name="CoupleGameBackground">
      <Column inline="h:180 mh:20 mb:20">
        <CoupleGameBackground />
      </Column>
      <Column inline="w:48 h:48 mh:20">
        <CoupleGameBackground tiny />
      </Column>
    </Specimen>
    <Specimen name="PairBubble, PairingCard">
      <PairBubble />
      <PairingCard
        tr="daily-question.pair_title"
        btnTr="daily-question.pair_cta"
        source="gallery"
        inline="mt:20"
      />
    </Specimen>
  </ScrollView>
);

const answer = 'An answer that is long enough to go on in a second line.';

/** The answers of a conversation, with reactions. */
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
