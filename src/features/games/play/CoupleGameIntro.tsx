import { Button, Column, Footer, Gap, ScrollView, type PageProps } from '@/components';
import { BookmarkSuccessToast, Introduction, useBookmarkToast } from '@/features/shared';
import type { CoupleGameRecord } from '@contract/content';

import { GameHeader } from '../GameHeader';

interface Props extends Partial<PageProps> {
  game: CoupleGameRecord;
  bookmark: () => Promise<{ success: boolean }>;
}

export function CoupleGameIntro({ game, bookmark, next }: Props) {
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
