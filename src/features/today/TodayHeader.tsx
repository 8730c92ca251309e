import { memo } from 'react';

import { Filler, FittedLabel, Row, Toolbar } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import { useFeatures } from '@/core/toggles';
import { TodayChallengeIcon } from '@/features/challenges';
import { TodayConnectionMeterButton } from '@/features/meter';
import { TabHeader } from '@/features/shared';
import { TodayStreakIcon } from '@/features/streaks';

import { TodayPairingButton } from './pairing';

const GAP = { gap: 8 };

/** Challenge, connection meter and streak. */
function StatusButtons({ size }: { size: 'Big' | 'Small' }) {
  const { isConnectionMeterTreatment } = useFeatures();
  const { isTwained } = useCurrentPairing();
  const ChallengeButton = TodayChallengeIcon[size];
  const MeterButton = TodayConnectionMeterButton[size];
  const StreakButton = TodayStreakIcon[size];
  return (
    <Row style={GAP}>
      {isConnectionMeterTreatment ? null : <ChallengeButton />}
      {isTwained && isConnectionMeterTreatment ? <MeterButton /> : null}
      <StreakButton />
    </Row>
  );
}

/** Scrolls away with the feed. */
export const TodayHeader = memo(function TodayHeader() {
  const { hasPairingPendingTask } = useFeatures();
  return (
    <>
      <TabHeader />
      <Row inline="mh:20 mb:10 mnh:41" style={GAP}>
        <FittedLabel
          largeTitle
          accessibilityRole="header"
          numberOfLines={1}
          tr="home.title"
          inline="fs:1"
        />
        <Filler />
        <StatusButtons size="Big" />
        {hasPairingPendingTask ? null : <TodayPairingButton pairingSource="today_header" />}
      </Row>
    </>
  );
});

/** Replaces the header once that has scrolled away. */
export const TodayToolbar = memo(function TodayToolbar() {
  const t = useTranslation();
  return <Toolbar title={t('home.title')} rightComponent={<StatusButtons size="Small" />} />;
});
