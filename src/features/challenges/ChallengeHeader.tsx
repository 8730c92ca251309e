import { Column, FittedLabel, HeaderButton, ImageIcon, Label, Row } from '@/components';
import { useShowActionSheet } from '@/core/hooks';
import { sharingLink } from '@/core/sharing';
import { useTranslation } from '@/core/texts';
import { Colors, useSafeDimensions, useViewport, withAlpha } from '@/core/theme';
import { useShareText } from '@/features/shared';
import { formatNumber } from '@/lib/utils';
import { useModalManager } from '@/navigation/modals';
import { useScreenNavigation } from '@/navigation/routes';
import { ChallengeStatus, type ChallengeRecord } from '@contract/challenges';

import { BackgroundDecor } from './BackgroundDecor';
import { ImageBadgeWithDecor } from './ChallengeBadge';
import { LeaveChallengeModal } from './LeaveChallengeModal';

interface Props {
  challenge: ChallengeRecord;
}

const hitSlop = { left: 10, right: 10, top: 10, bottom: 10 };
const inRow = { marginTop: 0 };

function HeaderButtons({ challenge }: Props) {
  const t = useTranslation();
  const { goBack } = useScreenNavigation();
  const { show } = useModalManager();
  const showActionSheet = useShowActionSheet();
  const shareText = useShareText();

  const share = () => {
    const message = [
      t('challenges.share_body1', { title: challenge.title }),
      t('challenges.share_body2'),
      sharingLink('challenge'),
    ].join('\n');
    return shareText({ message }, { content_type: 'Challenge', source: 'challenge' });
  };
  const showOptions = () =>
    showActionSheet({
      options: [
        {
          title: t('challenges.detail_leave_cta'),
          destructive: true,
          onPress: () => show(<LeaveChallengeModal challenge={challenge} />),
        },
      ],
    });

  return (
    <Row inline="mt:12 mh:20">
      <HeaderButton icon="backIcon" onPress={goBack} style={inRow} />
      <Row inline="ml:auto">
        <HeaderButton icon="flattenShareIcon" hitSlop={hitSlop} onPress={share} style={inRow} />
        {challenge.status === ChallengeStatus.joined ? (
          <HeaderButton
            icon="overflowMenuIcon"
            rotate={90}
            hitSlop={hitSlop}
            onPress={showOptions}
            style={[inRow, { marginLeft: 12 }]}
          />
        ) : null}
      </Row>
    </Row>
  );
}

export function ChallengeHeader({ challenge }: Props) {
  const { title, color, badge, numberOfParticipants } = challenge;
  const { width } = useViewport();
  const { top } = useSafeDimensions(0);
  return (
    <Column
      inline="@fill ov:hidden"
      style={{ paddingTop: top, backgroundColor: withAlpha(color.hex, 0.2) }}
    >
      <BackgroundDecor.FullTop width={487} inline="pos:absolute l:45% ml:-243 b:175" />
      <BackgroundDecor.Bottom width={0.6 * width} inline="pos:absolute r:0 b:0" />
      <ImageBadgeWithDecor
        color={color.hex}
        image={badge.image}
        inline="pos:absolute l:75% ml:-90 b:0"
      />
      <HeaderButtons challenge={challenge} />
      {/* The height of the header is fixed, so its title must not grow. */}
      <FittedLabel
        title2Bold
        dark
        allowFontScaling={false}
        numberOfLines={3}
        accessibilityRole="header"
        inline="mt:12 ml:20 mxw:47%"
      >
        {title}
      </FittedLabel>
      <Row inline="mt:auto mb:12 ml:20">
        <ImageIcon icon="playersIcon" color={Colors.dark} />
        <Label
          caption1Bold
          dark
          numberOfLines={1}
          tr="challenges.participants"
          trOptions={{ number: formatNumber(numberOfParticipants) }}
          inline="ml:6"
        />
      </Row>
    </Column>
  );
}
