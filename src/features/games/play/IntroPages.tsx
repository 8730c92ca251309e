import type { ReactNode } from 'react';

import {
  Button,
  Column,
  Footer,
  Gap,
  imageToUri,
  Label,
  ScrollView,
  type PageProps,
} from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { useTranslation, type TextKey } from '@/core/texts';
import { Colors } from '@/core/theme';
import {
  BookmarkSuccessToast,
  HighlightLabel,
  Introduction,
  useBookmarkToast,
  UserAvatar,
} from '@/features/shared';
import type { CoupleGameRecord } from '@contract/content';

import { CoupleGameEmojis } from '../CoupleGameEmojis';
import { GameHeader } from '../GameHeader';

interface IntroProps extends Partial<PageProps> {
  game: CoupleGameRecord;
  bookmark: () => Promise<{ success: boolean }>;
}

export function CoupleGameIntro({ game, bookmark, next }: IntroProps) {
  const { toast, toggleBookmark } = useBookmarkToast(bookmark);
  return (
    <Column inline="f:1 bg:@backgroundColor">
      <ScrollView bounces={false}>
        <GameHeader game={game} bookmark={toggleBookmark} />
        <Introduction
          waitingTr="game.details_partner_answers"
          hasPartnerAnswer={game.hasPartnerAnswer && !game.hasUserAnswer}
          goalTr="game.goal_title"
          goal={game.goal}
          stepsTr="game.how_it_works_title"
          steps={game.howItWorks}
          color="tertiaryDark"
        />
        <Footer extraMargin={100} />
      </ScrollView>
      <BookmarkSuccessToast ref={toast} isBookmarked={game.bookmarked} withBottomMargin />
      <Column pointerEvents="box-none" inline="@bottom ph:20">
        <Button tr="game.game_cta" onPress={() => next?.()} />
        <Gap bottom />
      </Column>
    </Column>
  );
}
CoupleGameIntro.displayName = 'CoupleGameIntro';

interface Props extends Partial<PageProps> {
  game: CoupleGameRecord;
}

interface PageContent extends Props {
  isUser?: boolean;
  cta: TextKey;
  children: ReactNode;
}

const HandOverPage = ({ game, isUser, cta, next, children }: PageContent) => (
  <Column inline="f:1 bg:@backgroundColor">
    <CoupleGameEmojis image={imageToUri(game.image)} />
    <Column inline="f:1 @center ph:40">
      <UserAvatar isUser={isUser} size={70} />
      {children}
    </Column>
    <Button tr={cta} onPress={() => next?.()} inline="mh:20" />
    <Gap bottom />
  </Column>
);

/** The introduction to the questions about the user. */
export const CoupleGameStart = (page: Props) => (
  <HandOverPage {...page} isUser cta="game.start_cta">
    <HighlightLabel
      title1Bold
      center
      accessibilityRole="header"
      tr="game.start_title"
      highlightTr="game.start_title_highlight"
      highlightProps={{ title1Bold: true, color: Colors.primaryColor }}
      inline="mt:30"
    />
    <Label body center tr="game.start_body" inline="mt:16" />
  </HandOverPage>
);
CoupleGameStart.displayName = 'CoupleGameStart';

/** The introduction to the guesses about the partner. */
export function CoupleGamePartnerStart(page: Props) {
  const t = useTranslation();
  const { isTwained, partnerName } = useCurrentPairing();
  const name = isTwained ? partnerName : t('game.question_your_partner');
  return (
    <HandOverPage {...page} cta="game.partner_cta">
      <Label title1Bold center accessibilityRole="header" tr="game.partner_title" inline="mt:30" />
      <HighlightLabel
        body
        center
        tr="game.partner_body"
        trOptions={{ name }}
        highlight={name}
        highlightProps={{ bodyBold: true, color: Colors.highlight }}
        inline="mt:16"
      />
    </HandOverPage>
  );
}
CoupleGamePartnerStart.displayName = 'CoupleGamePartnerStart';
