import { Column, Label } from '@/components';
import { SharingBackgrounds } from '@/components/sharingBackgrounds';
import { useCoupleGame } from '@/content/games';
import { useViewport } from '@/core/theme';
import { CoupleGameResultsHeader } from '@/features/games';
import { CoupleGameBackgroundSvg } from '@/features/shared';
import { useParams } from '@/navigation/routes';
import type { CoupleGameRecord } from '@contract/content';

import { Sharing } from './Sharing';
import { FRAME, Sticker } from './stickerParts';

function CoupleGameSticker({ title, results }: CoupleGameRecord) {
  const { width } = useViewport();
  if (!results) return null;
  return (
    <Sticker>
      <Column inline="mnh:90 ov:hidden bg:@tertiaryDark @center">
        <CoupleGameBackgroundSvg
          width={width / 1.18}
          style={{ position: 'absolute', top: 0, right: -80 }}
        />
        <Label callout white tr="sharing.share_couple_game" inline="mt:20" />
        <Column
          inline="mt:12 mb:20 mh:20 ph:12 pv:6 br:4 bg:@backgroundColor"
          style={{ transform: [{ rotate: '-3deg' }] }}
        >
          <Label title1Bold center>
            {title}
          </Label>
        </Column>
      </Column>
      <CoupleGameResultsHeader {...results} hideBackground ph={2} />
    </Sticker>
  );
}

export function CoupleGameSharing() {
  const { gameId = '' } = useParams<'CoupleGameSharing'>();
  const { game } = useCoupleGame(gameId);
  return (
    <Sharing
      background={SharingBackgrounds.GAME}
      sticker={game?.results ? <CoupleGameSticker {...game} /> : undefined}
      stickerInline={FRAME}
      contentType="game_results"
      itemId={gameId}
      source="couple_game"
    />
  );
}
