import { memo } from 'react';

import { Column, Image, ImageIcon, imageToUri, Label, Row } from '@/components';
import { ConversationCard, CoupleGameBackground, type CardPlace } from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';
import type { CoupleGameRecord } from '@contract/content';

import { CoupleGameTitle } from './CoupleGameTitle';

export type CoupleGameCardProps = CoupleGameRecord & CardPlace;

const texts = {
  start: 'game.card_cta',
  nudge: 'game.card_nudge_cta',
  view: 'game.card_view_cta',
  discuss: 'game.discuss_answers',
} as const;

export const CoupleGameCard = memo(function CoupleGameCard(game: CoupleGameCardProps) {
  const { id, title, numberOfQuestions, image, source, carousel, disabled } = game;
  const { hasUserAnswer, hasPartnerAnswer, hasNonViewedAnswer } = game;
  const { goToCoupleGame } = useScreenNavigation();
  return (
    <ConversationCard
      kind="game"
      item={game}
      {...{ source, carousel, disabled, texts, hasUserAnswer, hasPartnerAnswer }}
      hasNews={hasNonViewedAnswer}
      onPress={() => goToCoupleGame(id, source)}
    >
      <Column inline="fg:1 ov:hidden btlr:4 btrr:4">
        <CoupleGameBackground>
          <Row inline="fg:1 ai:stretch">
            <Column inline="w:60% pt:14 pl:16 pb:10">
              <Label caption1Bold white tr="game.card_title" inline="o:0.8 mb:6" />
              <CoupleGameTitle title={title} />
              <Row inline="mt:auto">
                <ImageIcon icon="decksIcon" size={20} light />
                <Label
                  caption1Bold
                  white
                  tr="game.card_questions"
                  trOptions={{ count: numberOfQuestions }}
                  inline="ml:6"
                />
              </Row>
            </Column>
            <Column inline="f:1 @center pt:40 pb:40 pr:40 pl:20">
              <Image source={{ uri: imageToUri(image) }} placeholder={false} inline="w:80 h:80" />
            </Column>
          </Row>
        </CoupleGameBackground>
      </Column>
    </ConversationCard>
  );
});
