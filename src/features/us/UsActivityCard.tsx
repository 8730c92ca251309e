import { memo, type ReactNode } from 'react';

import { Card, Column, ImageIcon, Label, Row } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { useTranslation, type TextKey } from '@/core/texts';
import { Colors } from '@/core/theme';
import { useFeatures } from '@/core/toggles';
import { ConnectionMeterIcon } from '@/features/meter';

import type { UsTabSummary } from './useUsTab';

interface SegmentProps {
  titleTr: TextKey;
  user: number;
  /** Undefined is shown as a dash. */
  partner?: number;
  unit?: string;
  small: boolean;
  icon: ReactNode;
}

/** One number for the user and the same for the partner. */
function Segment({ titleTr, user, partner, unit = '', small, icon }: SegmentProps) {
  const t = useTranslation();
  const { name, partnerName } = useCurrentPairing();
  const own = `${user || 0}${unit}`;
  const theirs = partner === undefined ? '-' : `${partner}${unit}`;
  const half = 'f:1 h:40 @center';
  return (
    <Column
      accessible
      role="img"
      accessibilityLabel={`${t(titleTr)}. ${name}: ${own}. ${partnerName}: ${theirs}`}
      inline="mb:16"
    >
      <Label center calloutSmall={!small} semibold={small} tr={titleTr} inline="mb:8" />
      <Row>
        <Column inline={`${half} bg:@primaryColorLighter btlr:20 bblr:20`}>
          <Label title2Bold color={Colors.primaryColor}>
            {own}
          </Label>
        </Column>
        <Column inline={`${half} bg:@lightHighlight btrr:20 bbrr:20`}>
          <Label title2Bold color={partner === undefined ? Colors.disabled : Colors.highlight}>
            {theirs}
          </Label>
        </Column>
        <Column inline="@fill @center">
          <Column inline="w:40 h:40 br:20 bg:@backgroundColor @center">{icon}</Column>
        </Column>
      </Row>
    </Column>
  );
}

const FIGURES = [
  {
    titleTr: 'us.activity_conversations',
    name: 'Answered',
    icon: 'answersIcon',
    color: 'tertiaryColor',
  },
  { titleTr: 'us.current_streak', name: 'Streak', icon: 'streakIcon', color: 'fandango' },
  {
    titleTr: 'us.couple_games_won',
    name: 'CoupleGamesWon',
    icon: 'challengeIcon',
    color: 'passion3',
  },
] as const;

interface Props {
  summary?: UsTabSummary;
  /** A smaller version for the picture that couples share. */
  small?: boolean;
}

export const UsActivityCard = memo(function UsActivityCard({ summary, small = false }: Props) {
  const { isConnectionMeterTreatment } = useFeatures();
  return (
    <Card shadow={!small} inline={small ? 'mh:10 ph:16' : 'mh:20 mb:10 ph:16 pt:16'}>
      {isConnectionMeterTreatment ? (
        <Segment
          small={small}
          titleTr="connection-meter.title"
          user={summary?.connectionMeter ?? 0}
          partner={summary?.connectionMeterPartner ?? 0}
          unit="%"
          icon={
            <ConnectionMeterIcon
              larger
              showAlert={false}
              userValue={summary?.connectionMeter ?? 0}
              partnerValue={summary?.connectionMeterPartner ?? 0}
            />
          }
        />
      ) : null}
      {FIGURES.map(({ titleTr, name, icon, color }) => (
        <Segment
          key={name}
          small={small}
          titleTr={titleTr}
          user={summary?.[`user${name}`] ?? 0}
          partner={summary?.[`partner${name}`]}
          icon={<ImageIcon icon={icon} size={24} color={color} />}
        />
      ))}
    </Card>
  );
});
