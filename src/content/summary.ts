import { useCallback, useMemo } from 'react';

import { SummaryApi } from '@/core/api';
import { useApi, useApiImmutable, useApiMutate, type PrefetchDescriptor } from '@/core/cache';
import { dataOf } from '@/core/requests';
import type { ActivitySummary } from '@contract/progress';

/** How often each partner has done what. */
export const SUMMARY_PREFETCH: PrefetchDescriptor<ActivitySummary> = {
  key: 'key_activity_summary_api',
  fetcher: () => dataOf(SummaryApi.get(), ({ summary }) => summary),
};

const { key, fetcher } = SUMMARY_PREFETCH;

export function useSummary() {
  const { data, loading, error } = useApi(key, fetcher);
  return { summary: data, loading, error };
}

/** Fetches only when nothing is cached, for those who need no fresh counts. */
function useCachedSummary() {
  const { data, loading, error } = useApiImmutable(key, fetcher);
  return { summary: data, loading, error };
}

/** Counts one more at once, after the service has accepted an answer; then the counts are fetched. */
export function useIncrementSummary() {
  const mutate = useApiMutate();
  return useCallback(
    (field: keyof ActivitySummary) => {
      const increment = (summary?: ActivitySummary) =>
        summary && { ...summary, [field]: (summary[field] ?? 0) + 1 };
      mutate(key, increment).catch(() => undefined);
    },
    [mutate],
  );
}

/** How many conversations the user has answered; -1 while that isn't known. */
export function useConversationCount(): number {
  const { summary } = useCachedSummary();
  return useMemo(() => {
    if (!summary) return -1;
    const { userGameCount, userQuizCount, userQuestionCount } = summary;
    const { userTipsCompletedCount = 0, userTipsAnsweredCount = 0 } = summary;
    return [
      userGameCount,
      userQuizCount,
      userQuestionCount,
      userTipsCompletedCount,
      userTipsAnsweredCount,
    ].reduce((sum, count) => sum + (count ?? 0), 0);
  }, [summary]);
}
