import { Button, Card, Column, ImageIcon, Label } from '@/components';
import { useLeaveChallenge } from '@/content/challenges';
import { withAlpha } from '@/core/theme';
import { useModalManager, type ModalOptionProps } from '@/navigation/modals';
import type { ChallengeRecord } from '@contract/challenges';

import { ImageBadge } from './ChallengeBadge';

/** Asks for confirmation, because the progress would be lost. */
export function LeaveChallengeModal({
  challenge: { challengeId, color, badge },
}: ModalOptionProps & { challenge: ChallengeRecord }) {
  const { hide } = useModalManager();
  const { leaveChallenge, loading } = useLeaveChallenge();
  const leave = async () => {
    await leaveChallenge(challengeId);
    hide();
  };
  return (
    <Card inline="pt:30 pb:20">
      <Column
        inline="as:center ai:center w:150 h:150 br:75 pt:10 mb:30"
        style={{ backgroundColor: withAlpha(color.hex, 0.2) }}
      >
        <ImageBadge image={badge.image} size={100} />
        <Column inline="pos:absolute b:0 r:4 w:46 h:46 br:23 bw:3 bc:@light bg:@highlight @center">
          <ImageIcon icon="defeatIcon" size={32} light />
        </Column>
      </Column>
      <Column inline="mh:30 mb:30">
        <Label title1 center accessibilityRole="header" tr="challenges.detail_leave_title" />
        <Label body center colorLight tr="challenges.detail_leave_description" inline="mt:30" />
      </Column>
      <Column inline="mh:16">
        <Button dark tr="challenges.detail_stay_cta" onPress={hide} />
        <Button
          highlight
          tr="challenges.detail_leave_cta"
          loading={loading}
          onPress={leave}
          inline="mt:10"
        />
      </Column>
    </Card>
  );
}
