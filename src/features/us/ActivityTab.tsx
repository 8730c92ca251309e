import { Button, Footer, Label, Loading } from '@/components';
import { useUserLocale } from '@/core/dates';
import { useCurrentPairing } from '@/core/profile';
import { useFeatures } from '@/core/toggles';
import { CreateAccountCard } from '@/features/accounts';
import { CoupleBadges } from '@/features/challenges';
import { SharingIcon } from '@/features/shared';
import { StreakCalendar } from '@/features/streaks';
import { useScreenNavigation } from '@/navigation/routes';
import { SupportedLanguages } from '@contract/profile';

import { UsActivityCard } from './UsActivityCard';
import type { useUsTab } from './useUsTab';

function ShareStats() {
  const { isTwained } = useCurrentPairing();
  const { hasSharing } = useFeatures();
  const { goToCoupleActivitySharing } = useScreenNavigation();
  if (!isTwained || !hasSharing) return null;
  return (
    <Button
      white
      noShadow
      iconComponent={<SharingIcon />}
      tr="us.share_your_stats"
      inline="mh:20 mv:10 bw:1 bc:@primaryColor"
      onPress={goToCoupleActivitySharing}
    />
  );
}

const title = {
  title2Bold: true,
  accessibilityRole: 'header',
  inline: 'mh:20 mt:10 mb:16',
} as const;

type Props = Omit<ReturnType<typeof useUsTab>, 'profile'>;

export function ActivityTab({ summary, calendar, loadingSummary, loadingCalendar }: Props) {
  const { languageTag = SupportedLanguages.English } = useUserLocale();
  const { hasChallenges } = useFeatures();
  return (
    <>
      {loadingSummary ? (
        <Loading contain />
      ) : (
        <>
          <Label {...title} tr="us.activity_card_title" />
          <UsActivityCard summary={summary} />
          <ShareStats />
          <CreateAccountCard source="profile" inline="mh:20 mv:10" />
        </>
      )}
      {loadingCalendar ? <Loading contain /> : null}
      {calendar ? (
        <>
          <Label {...title} tr="us.activity_calendar_title" />
          <StreakCalendar data={calendar} locale={languageTag} />
        </>
      ) : null}
      {hasChallenges ? <CoupleBadges /> : null}
      <Footer />
    </>
  );
}
