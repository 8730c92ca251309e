import { Button } from '@/components';
import { sharingLink } from '@/core/sharing';
import { useTranslation } from '@/core/texts';
import { useFeatures } from '@/core/toggles';
import { SharingIcon, useShareText } from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';
import type { CoupleGameRecord } from '@contract/content';

/** Sends a game's title with a link to the app. */
function useShareCoupleGame({ id, title }: Pick<CoupleGameRecord, 'id' | 'title'>) {
  const t = useTranslation();
  const shareText = useShareText();
  const message = `"${title}"\n${t('game.share_body')}\n${sharingLink('couple_game')}\n`;
  const shared = { content_type: 'couple_game', item_id: id, source: 'couple_game' };
  return () => shareText({ title, message }, shared);
}

/** Shares the result as a picture, or the game as a text. */
export function ShareCoupleGame({ game }: { game: CoupleGameRecord }) {
  const { hasSharing } = useFeatures();
  const { goToCoupleGameSharing } = useScreenNavigation();
  const share = useShareCoupleGame(game);
  return hasSharing ? (
    <Button
      white
      noShadow
      iconComponent={<SharingIcon />}
      tr="game.share_results_cta"
      onPress={() => goToCoupleGameSharing(game.id)}
      inline="mt:30 bw:1 bc:@primaryColor"
    />
  ) : (
    <Button tr="game.share_cta" onPress={share} inline="mt:30" />
  );
}
