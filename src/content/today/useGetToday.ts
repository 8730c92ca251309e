import { useCallback } from 'react';

import { useGetFromApiCache } from '@/core/cache';
import { TodayItemType, type TodayItem } from '@contract/content';

import { cacheKeys } from '../cacheKeys';

type PayloadOf<Type extends TodayItemType> = Extract<TodayItem, { type: Type }>['item'];

const payloadOf = <Type extends TodayItemType>(feed: TodayItem[], type: Type) =>
  feed.find(entry => entry.type === type && entry.item)?.item as PayloadOf<Type> | undefined;

/** Looks up today's activities; null while the feed isn't cached. */
export function useGetToday() {
  const getFromCache = useGetFromApiCache();
  return useCallback(() => {
    const feed = getFromCache<TodayItem[] | null>(cacheKeys.today);
    if (!feed) return null;
    return {
      dailyQuestion: payloadOf(feed, TodayItemType.Question),
      partnerQuiz: payloadOf(feed, TodayItemType.Quiz),
      coupleGame: payloadOf(feed, TodayItemType.CoupleGame),
    };
  }, [getFromCache]);
}
