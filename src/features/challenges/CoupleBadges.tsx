import { Column, FittedLabel, Label, LinkLabel, Row } from '@/components';
import { useCoupleBadges, useCurrentChallenge } from '@/content/challenges';
import { Colors, useViewport } from '@/core/theme';
import { UserAvatars } from '@/features/shared';
import { STD_WIDTH } from '@/lib/utils';
import { useScreenNavigation } from '@/navigation/routes';
import type { BadgeRecord } from '@contract/challenges';

import { ImageBadge, PlaceholderBadge } from './ChallengeBadge';

const SLOTS = [0, 1, 2];

const Badge = ({ badge, size }: { badge: BadgeRecord; size: number }) => (
  <>
    <ImageBadge image={badge.image} size={size} />
    <UserAvatars
      size={16}
      withPartnerBorder
      showMe={badge.userHasBadge}
      showPartner={badge.partnerHasBadge}
      inline="mt:-10"
    />
    <FittedLabel caption1Bold center numberOfLines={3} inline="as:stretch mt:4">
      {badge.title}
    </FittedLabel>
  </>
);

function EmptyHint({ hasChallenge }: { hasChallenge: boolean }) {
  const { goToChallenge } = useScreenNavigation();
  return (
    <Column inline="p:16 btw:1 bc:@borderColor ai:center">
      <Label caption1 center tr="us.badges_empty" />
      {hasChallenge ? (
        <LinkLabel
          calloutSmall
          color={Colors.primaryColor}
          tr="us.badges_cta"
          onPress={() => goToChallenge('badges')}
          inline="mt:6"
        />
      ) : null}
    </Column>
  );
}

/** The couple's badges, and placeholders for those to come. */
export function CoupleBadges() {
  const { coupleBadges } = useCoupleBadges();
  const { challenge } = useCurrentChallenge();
  const { width } = useViewport();
  if (!coupleBadges || (!coupleBadges.length && !challenge)) return null;
  const size = (width * 70) / STD_WIDTH;
  return (
    <Column inline="mh:20 mt:40">
      <Label title2 accessibilityRole="header" tr="us.badges_title" inline="mb:20" />
      <Column inline="bg:@primaryColorLighter">
        <Row inline="p:20 jc:space-between ai:flex-start">
          {SLOTS.map(slot => {
            const badge = coupleBadges[slot];
            return (
              <Column
                key={badge?.badgeId.contentBadgeId ?? slot}
                inline="f:1 ai:center"
                style={{ maxWidth: size + 16 }}
              >
                {badge ? (
                  <Badge badge={badge} size={size} />
                ) : (
                  <PlaceholderBadge size={size} border />
                )}
              </Column>
            );
          })}
        </Row>
        {coupleBadges.length ? null : <EmptyHint hasChallenge={Boolean(challenge)} />}
      </Column>
    </Column>
  );
}
