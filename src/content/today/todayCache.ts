import { useCallback } from 'react';

import { useApiCache, useGetFromApiCache, useApiMutate } from '@/core/cache';
import { formatDate } from '@/core/dates';
import { getItem, ItemKeys } from '@/core/settings';
import { withChanged, mapChanged } from '@/lib/utils';
import { TodayItemType, type TodayItem, type ConversationRecommendation } from '@contract/content';

import { cacheKeys } from '../items';

type PayloadOf<Type extends TodayItemType> = NonNullable<
  Extract<TodayItem, { type: Type }>['item']
>;

const payloadsOf = <Type extends TodayItemType>(feed: TodayItem[], type: Type) =>
  feed.flatMap(entry => (entry.type === type && entry.item ? [entry.item as PayloadOf<Type>] : []));

/** Looks into the cached feed without ever fetching it. */
function useLookUp<Found>(find: (feed: TodayItem[] | undefined) => Found) {
  const getFromCache = useGetFromApiCache();
  return useCallback(
    () => find(getFromCache<TodayItem[] | null>(cacheKeys.today) ?? undefined),
    [find, getFromCache],
  );
}

const findActivities = (feed?: TodayItem[]) =>
  feed
    ? {
        dailyQuestion: payloadsOf(feed, TodayItemType.Question)[0],
        partnerQuiz: payloadsOf(feed, TodayItemType.Quiz)[0],
        coupleGame: payloadsOf(feed, TodayItemType.CoupleGame)[0],
      }
    : null;
const findRecommendation = (feed: TodayItem[] = []) =>
  payloadsOf(feed, TodayItemType.RecommendedForYou)[0] ?? null;
const findCollections = (feed: TodayItem[] = []) => payloadsOf(feed, TodayItemType.Collection);

/** Today's activities; null while the feed isn't cached. */
export const useGetToday = () => useLookUp(findActivities);

/** Returns a function that tells whether the cached feed is from an earlier day, and today's is on its way. */
export function useIsFeedOutdated() {
  const cache = useApiCache();
  return useCallback(
    () =>
      getItem(ItemKeys.feedDay) !== formatDate(Date.now()) &&
      cache.fetchingKeys().includes(cacheKeys.today),
    [cache],
  );
}

export const useGetCachedTodayRecommendation = () => useLookUp(findRecommendation);

export const useGetCachedTodayCollections = () => useLookUp(findCollections);

type UpdateFeed = (feed: TodayItem[]) => TodayItem[];

/**
 * Changes the cached feed and fetches it again, unless told not to. Without arguments it only fetches.
 * Single items change with `useChangeItem`, here as everywhere else.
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
