import { Column, Label, LinkLabel, Row } from '@/components';
import { Colors } from '@/core/theme';
import { useScreenNavigation } from '@/navigation/routes';
import { ChallengeStatus, type ChallengeRecord } from '@contract/challenges';

import { ImageBadge, PlaceholderBadge } from './ChallengeBadge';

/** The badge, or a placeholder until it is earned. */
export function ChallengeReward({ challenge: { status, badge } }: { challenge: ChallengeRecord }) {
  const { goToUsTab } = useScreenNavigation();
  const isEarned = status === ChallengeStatus.completed;
  return (
    <Row inline="p:20 pt:30">
      {isEarned ? <ImageBadge image={badge.image} /> : <PlaceholderBadge size={80} border />}
      <Column inline="f:1 ml:20">
        <Label caption1 lightest tr="challenges.detail_reward" />
        <Label bodyBold>{badge.title}</Label>
        {isEarned ? (
          <LinkLabel
            bodyBold
            underline={false}
            color={Colors.primaryColor}
            tr="challenges.detail_see_reward_cta"
            onPress={() => goToUsTab('activity')}
            inline="mt:6"
          />
        ) : null}
      </Column>
    </Row>
  );
}
