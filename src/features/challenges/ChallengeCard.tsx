import { memo, useState } from 'react';

import { Card, Column, FittedLabel, type IconName, ImageIcon, Label, Row } from '@/components';
import { daysFromNow } from '@/content/rules';
import type { TextKey, TextOptions } from '@/core/texts';
import { Colors, withAlpha } from '@/core/theme';
import { useCardSize } from '@/features/shared';
import { formatNumber } from '@/lib/utils';
import { useScreenNavigation } from '@/navigation/routes';
import type { ChallengeRecord } from '@contract/challenges';

import { BackgroundDecor } from './BackgroundDecor';
import { ImageBadgeWithDecor } from './ChallengeBadge';

const Fact = ({ icon, ...text }: { icon: IconName; tr: TextKey; trOptions?: TextOptions }) => (
  <Row inline="mv:4">
    <ImageIcon icon={icon} size={20} color={Colors.dark} />
    <FittedLabel caption1Bold dark numberOfLines={1} inline="f:1 ml:10" {...text} />
  </Row>
);

export type ChallengeCardProps = Pick<
  ChallengeRecord,
  'endsAt' | 'title' | 'numberOfParticipants' | 'color' | 'badge'
>;

/** Invites to the current challenge. */
export const ChallengeCard = memo(function ChallengeCard({
  endsAt,
  title,
  numberOfParticipants,
  color: { hex },
  badge,
}: ChallengeCardProps) {
  const size = useCardSize();
  const { goToChallenge } = useScreenNavigation();
  const [band, setBand] = useState({ width: 0, height: 0 });
  const days = daysFromNow(endsAt);
  return (
    <Card
      testID="challenge_card"
      onPress={() => goToChallenge('card')}
      inline="fg:1 ov:hidden"
      style={[size, { backgroundColor: hex }]}
    >
      <Column
        inline="fg:1 ov:hidden btlr:4 btrr:4 pt:16 pb:12 ph:16"
        onLayout={({ nativeEvent }) => setBand(nativeEvent.layout)}
      >
        <Column inline="@fill" style={{ backgroundColor: withAlpha(Colors.light, 0.8) }} />
        <BackgroundDecor.Top width={band.width / 2} inline="pos:absolute t:-1 l:-1" />
        <BackgroundDecor.Bottom width={band.width * 0.6} inline="pos:absolute b:0 r:0" />
        <Column inline="w:50%">
          <Column
            inline="as:flex-start mnw:60 br:4 ph:6 pv:2 @center"
            style={{ backgroundColor: Colors.fandango }}
          >
            <Label caption2Semibold white numberOfLines={1} tr="challenges.live_now" />
          </Column>
          <FittedLabel title2Bold numberOfLines={3} inline="mt:10">
            {title}
          </FittedLabel>
        </Column>
      </Column>
      <Row
        inline="mnh:78 fw:wrap pl:16 pr:6 bblr:4 bbrr:4"
        style={{ backgroundColor: withAlpha(Colors.light, 0.7) }}
      >
        {/* If there is less room for the facts than this, the button moves below them. */}
        <Column inline="fg:1 fs:1 fb:120">
          {days <= 1 ? (
            <Fact icon="hourglassIcon" tr="challenges.remaining_day" />
          ) : (
            <Fact icon="hourglassIcon" tr="challenges.remaining_days" trOptions={{ days }} />
          )}
          <Fact
            icon="playersIcon"
            tr="challenges.participants"
            trOptions={{ number: formatNumber(numberOfParticipants) }}
          />
        </Column>
        <Column inline="as:flex-end ml:auto mb:14 br:20 ph:10 pv:8 bg:@light">
          <Label
            callout
            numberOfLines={1}
            color={Colors.primaryColor}
            tr="challenges.tap_to_open_cta"
          />
        </Column>
      </Row>
      <ImageBadgeWithDecor
        color={hex}
        image={badge.image}
        inline="pos:absolute l:75% ml:-90"
        style={{ top: band.height / 2 - 90 }}
      />
    </Card>
  );
});
