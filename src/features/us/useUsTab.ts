import { useMemo } from 'react';

import { useConnectionMeter } from '@/content/meter';
import { useSummary } from '@/content/summary';
import { StreaksApi } from '@/core/api';
import { useApi } from '@/core/cache';
import { useProfileRefresh } from '@/core/profile';
import { dataOf } from '@/core/requests';
import type { ConnectionMeterReply, ActivitySummary, StreaksActivity } from '@contract/progress';

/** How many activities both partners have completed. Unknown numbers of the partner are undefined. */
export interface UsTabSummary {
  userAnswered: number;
  partnerAnswered?: number;
  userStreak: number;
  partnerStreak?: number;
  userCoupleGamesWon: number;
  partnerCoupleGamesWon?: number;
  connectionMeter: number;
  connectionMeterPartner: number;
}

const sum = (...counts: (number | undefined)[]) =>
  counts.reduce<number>((total, count) => total + (count ?? 0), 0);

const answeredBy = (user: 'user' | 'partner', summary: ActivitySummary) =>
  sum(
    summary[`${user}QuestionCount`] ?? 0,
    summary[`${user}QuizCount`],
    summary[`${user}GameCount`],
    summary[`${user}TipsCompletedCount`],
    summary[`${user}TipsAnsweredCount`],
  );

const hasPartner = ({ partnerQuestionCount: count }: ActivitySummary) =>
  count !== undefined && count !== null;

export function toUsTabSummary(
  summary?: ActivitySummary,
  streaks?: StreaksActivity['summary'],
  meter?: ConnectionMeterReply,
): UsTabSummary {
  return {
    userAnswered: summary ? answeredBy('user', summary) : 0,
    partnerAnswered: summary && hasPartner(summary) ? answeredBy('partner', summary) : undefined,
    userStreak: streaks?.currentStreak.user ?? 0,
    partnerStreak: streaks?.currentStreak.partner,
    userCoupleGamesWon: summary?.userCoupleGamesWon ?? 0,
    partnerCoupleGamesWon: summary?.partnerCoupleGamesWon,
    connectionMeter: meter?.userConnectionMeter.score ?? 0,
    connectionMeterPartner: meter?.partnerConnectionMeter.score ?? 0,
  };
}

const fetchActivity = () =>
  dataOf(StreaksApi.getStreaksActivity(), data => data.streaksResult.value);

/** The data for the Us tab. */
export function useUsTab() {
  const profile = useProfileRefresh();
  const { summary, loading: loadingSummary } = useSummary();
  const { data: streaks, loading: loadingCalendar } = useApi('/streaks/activity', fetchActivity);
  const { data: meter } = useConnectionMeter();
  return {
    profile,
    loadingSummary,
    loadingCalendar,
    calendar: streaks?.calendar,
    summary: useMemo(
      () => toUsTabSummary(summary, streaks?.summary, meter),
      [summary, streaks, meter],
    ),
  };
}
