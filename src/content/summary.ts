import { useCallback, useMemo } from 'react';

import { SummaryApi } from '@/core/api';
import { useApi, useApiImmutable, useApiMutate, type PrefetchDescriptor } from '@/core/cache';
import { dataOf } from '@/core/requests';
import type { ActivitySummary } from '@contract/progress';

/** How many activities of each kind each partner has completed. */
export const SUMMARY_PREFETCH: PrefetchDescriptor<ActivitySummary> = {
  key: 'key_activity_summary_api',
  fetcher: () => dataOf(SummaryApi.get(), ({ summary }) => summary),
};

const { key, fetcher } = SUMMARY_PREFETCH;

export function useSummary() {
  const { data, loading, error } = useApi(key, fetcher);
  return { summary: data, loading, error };
}

/** Fetches only if nothing is cached, for components that don't need the latest counts. */
function useCachedSummary() {
  const { data, loading, error } = useApiImmutable(key, fetcher);
  return { summary: data, loading, error };
}

/** Adds 1 to a cached count after the service has accepted an answer, and refetches the counts. */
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
