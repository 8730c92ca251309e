import {
  Button,
  Column,
  Gap,
  HeaderButton,
  ImageIcon,
  Label,
  Lottie,
  type PageProps,
} from '@/components';
import { Animations } from '@/components/animations';
import { useCurrentPairing } from '@/core/profile';
import { useViewport } from '@/core/theme';
import { NudgeMyPartner } from '@/features/nudges';
import { NotificationsButton, PairingIcon } from '@/features/shared';
import { ModalManager } from '@/navigation/postActivity';
import { useScreenNavigation } from '@/navigation/routes';
import type { CoupleGameRecord } from '@contract/content';

import { CoupleGameEmojis } from '../CoupleGameEmojis';

interface ProcessingProps extends Partial<PageProps> {
  loading: boolean;
  /** Shows the results, or sends the answers again after a failure. */
  reveal: () => void;
  /** Only set if the answers couldn't be sent. */
  leave?: () => void;
}

/** Shown before the results while the answers are being sent. */
export function CoupleGameProcessing({ loading, reveal, leave }: ProcessingProps) {
  const { width } = useViewport();
  return (
    <Column inline="f:1 bg:@backgroundColor">
      <Column inline="f:1 @center ph:20">
        <Lottie loop source={Animations.drumRoll()} size={width * 0.4} />
        <Label
          title1Bold
          center
          accessibilityRole="header"
          tr="game.results_title"
          inline="mt:30"
        />
      </Column>
      <Button tr="game.results_cta" loading={loading} onPress={reveal} inline="mh:20" />
      <Gap bottom />
      {leave ? <HeaderButton atop icon="closeIcon" onPress={leave} /> : null}
    </Column>
  );
}
CoupleGameProcessing.displayName = 'CoupleGameProcessing';

interface AwaitingProps extends Partial<PageProps> {
  game: CoupleGameRecord;
}

/** The last page while the partner hasn't played, or while there is no partner. */
export function CoupleGameAwaiting({ game, isVisible }: AwaitingProps) {
  const { isTwained, partnerName } = useCurrentPairing();
  const { goBack, goToPairing } = useScreenNavigation();
  return (
    <Column inline="f:1 bg:@backgroundColor">
      <CoupleGameEmojis image={game.image.url} />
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
