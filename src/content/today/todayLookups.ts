import { useCallback } from 'react';

import { useGetFromApiCache } from '@/core/cache';
import { TodayItemType, type TodayItem } from '@contract/content';

import { cacheKeys } from '../cacheKeys';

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

export const useGetCachedTodayRecommendation = () => useLookUp(findRecommendation);

export const useGetCachedTodayCollections = () => useLookUp(findCollections);
