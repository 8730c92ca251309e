import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';

import { useEditTodayRecommendation } from '@/content/today';
import { ConversationsApi } from '@/core/api';
import { useSubscribeToRealtimeNotification } from '@/core/realtime';
import { useEffectEvent } from '@/lib/hooks';
import {
  ConversationRecommendationState,
  type ConversationRecommendation,
} from '@contract/content';

import type { ShuffleHandle } from './ShuffleAnimation';

/** The news of another recommendation can get lost. */
const LONGEST_WAIT_MS = 10_000;
/** So long after the news the feed has the other recommendation, if it is another one. */
const SETTLING_MS = 1500;

/** Asks the service for another recommendation, which comes with the feed. */
export function useShuffle({ state, conversation }: ConversationRecommendation) {
  const [isShuffling, setShuffling] = useState(false);
  const shuffleRef = useRef<ShuffleHandle>(null);
  const editRecommendation = useEditTodayRecommendation();
  /** Set while a shuffle runs: what ends it if nothing else does. */
  const ending = useRef<ReturnType<typeof setTimeout> | 'asked'>(undefined);

  const stopShuffling = useCallback(() => {
    if (ending.current !== 'asked') clearTimeout(ending.current);
    ending.current = undefined;
    void shuffleRef.current?.stopAnimation();
    setShuffling(false);
  }, []);
  const stopIn = useCallback((ms: number, stop: () => void) => {
    if (ending.current !== 'asked') clearTimeout(ending.current);
    ending.current = setTimeout(stop, ms);
  }, []);
  useEffect(
    () => () => {
      if (ending.current !== 'asked') clearTimeout(ending.current);
    },
    [],
  );

  const fetchAndStop = useCallback(async () => {
    const { data } = await ConversationsApi.getRecommendation();
    if (data) await editRecommendation(() => data);
    stopShuffling();
  }, [editRecommendation, stopShuffling]);

  const shuffle = useCallback(async () => {
    if (ending.current) return;
    ending.current = 'asked';
    setShuffling(true);
    const { error } = await ConversationsApi.shuffleRecommendation();
    if (error) return stopShuffling();
    // The news may have come before the reply, and ended it all.
    if (!ending.current) return;
    void shuffleRef.current?.startAnimation();
    if (ending.current === 'asked') stopIn(LONGEST_WAIT_MS, () => void fetchAndStop());
  }, [stopShuffling, stopIn, fetchAndStop]);

  const settle = useCallback(() => {
    if (ending.current) stopIn(SETTLING_MS, stopShuffling);
  }, [stopIn, stopShuffling]);
  useSubscribeToRealtimeNotification('conversationRecommendationChanged', settle);

  const isInvalid = state === ConversationRecommendationState.Invalid;
  const shuffleInvalid = useEffectEvent(() => void shuffle());
  useLayoutEffect(() => {
    if (isInvalid) shuffleInvalid();
  }, [isInvalid]);
  const id = conversation?.identity.id;
  const stop = useEffectEvent(stopShuffling);
  useEffect(() => {
    if (!isInvalid) stop();
  }, [isInvalid, state, id]);

  return { shuffle: () => void shuffle(), isShuffling, shuffleRef };
}
