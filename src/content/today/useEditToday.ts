import { useCallback } from 'react';

import { useApiMutate } from '@/core/cache';
import { withChanged, mapChanged } from '@/lib/utils';
import { TodayItemType, type ConversationRecommendation, type TodayItem } from '@contract/content';

import { cacheKeys } from '../cacheKeys';

type UpdateFeed = (feed: TodayItem[]) => TodayItem[];

/**
 * Changes the cached feed and fetches it again, unless told not to. Without arguments it only fetches.
 * Single items change with `useEditItem`, here as everywhere else.
 */
export function useEditToday() {
  const mutate = useApiMutate();
  return useCallback(
    (update: UpdateFeed = feed => feed, revalidate = true) =>
      mutate<TodayItem[] | null>(cacheKeys.today, feed => feed && update(feed), revalidate),
    [mutate],
  );
}

export function useEditTodayRecommendation() {
  const editToday = useEditToday();
  return useCallback(
    (
      update: (recommendation: ConversationRecommendation) => ConversationRecommendation,
      revalidate = false,
    ) =>
      editToday(
        feed =>
          mapChanged(feed, entry =>
            entry.type === TodayItemType.RecommendedForYou
              ? withChanged(entry, { item: update(entry.item) })
              : entry,
          ),
        revalidate,
      ),
    [editToday],
  );
}

const isNoChallenge = ({ type }: TodayItem) => type !== TodayItemType.Challenge;

export function useRemoveTodayChallenge() {
  const editToday = useEditToday();
  return useCallback(
    ({ refresh = true }: { refresh?: boolean } = {}) =>
      editToday(feed => feed.filter(isNoChallenge), refresh),
    [editToday],
  );
}
