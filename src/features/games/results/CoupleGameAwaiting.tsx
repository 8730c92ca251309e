import {
  Button,
  Column,
  Gap,
  HeaderButton,
  ImageIcon,
  imageToUri,
  Label,
  type PageProps,
} from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { NudgeMyPartner } from '@/features/nudges';
import { NotificationsButton, PairingIcon } from '@/features/shared';
import { ModalManager } from '@/navigation/postActivity';
import { useScreenNavigation } from '@/navigation/routes';
import type { CoupleGameRecord } from '@contract/content';

import { CoupleGameEmojis } from '../CoupleGameEmojis';

interface AwaitingProps extends Partial<PageProps> {
  game: CoupleGameRecord;
}

/** The last page while the partner hasn't played, or while there is no partner. */
export function CoupleGameAwaiting({ game, isVisible }: AwaitingProps) {
  const { isTwained, partnerName } = useCurrentPairing();
  const { goBack, goToPairing } = useScreenNavigation();
  return (
    <Column inline="f:1 bg:@backgroundColor">
      <CoupleGameEmojis image={imageToUri(game.image)} />
      <Column inline="f:1 @center ph:40">
        {isTwained ? (
          <Column inline="w:70 h:70 br:35 @center bg:@primaryColorLight">
            <ImageIcon icon="watchIcon" size={40} />
          </Column>
        ) : (
          <PairingIcon size={70} source="couple_game" />
        )}
        <Label
          title1Bold
          center
          accessibilityRole="header"
          tr="game.partner_title"
          inline="mt:30"
        />
        <Label
          body
          center
          tr={isTwained ? 'game.finished_body' : 'game.finished_untwained'}
          trOptions={{ name: partnerName }}
          inline="mt:16"
        />
      </Column>
      <Column inline="mh:20">
        {isTwained ? (
          <>
            <Button tr="game.finished_cta" onPress={goBack} inline="mb:10" />
            {game.hasPartnerAnswer ? null : (
              <NudgeMyPartner conversationType="game" conversationId={game.id} />
            )}
            <NotificationsButton source="couple_game" tr="game.finished_notifications" />
          </>
        ) : (
          <Button
            highlight
            tr="game.finished_untwained_cta"
            onPress={() => goToPairing('couple_game')}
          />
        )}
        <Gap bottom />
      </Column>
      <HeaderButton atop right icon="closeIcon" onPress={goBack} />
      {isVisible ? <ModalManager /> : null}
    </Column>
  );
}
CoupleGameAwaiting.displayName = 'CoupleGameAwaiting';
