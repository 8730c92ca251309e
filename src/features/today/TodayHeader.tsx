import { memo } from 'react';

import { Filler, Label, Row, Toolbar } from '@/components';
import { useTranslation } from '@/core/texts';
import { useFeatures } from '@/core/toggles';
import { TabHeader } from '@/features/shared';
import { TodayStreakIcon } from '@/features/streaks';

import { TodayPairingButton } from './TodayPairingButton';

/** Scrolls away with the feed. */
export const TodayHeader = memo(function TodayHeader() {
  const { hasPairingPendingTask } = useFeatures();
  return (
    <>
      <TabHeader />
      <Row inline="mh:20 mb:10 mnh:41">
        <Label
          largeTitle
          accessibilityRole="header"
          numberOfLines={1}
          adjustsFontSizeToFit
          tr="home.title"
          inline="fs:1"
        />
        <Filler min={8} />
        <TodayStreakIcon.Big />
        {hasPairingPendingTask ? null : <TodayPairingButton pairingSource="today_header" />}
      </Row>
    </>
  );
});

/** Fades in over the feed once the header has scrolled away. */
export const TodayToolbar = memo(function TodayToolbar() {
  const t = useTranslation();
  return <Toolbar title={t('home.title')} rightComponent={<TodayStreakIcon.Small />} />;
});
