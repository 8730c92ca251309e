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

/** The event about the new recommendation can get lost, so don't wait for it forever. */
const MAX_WAIT_MS = 10_000;
/** How long to wait if the event names the same conversation, because the feed may not change then. */
const SETTLING_MS = 1500;

/** Requests another recommendation. It arrives with the feed. */
export function useShuffle({ state, conversation }: ConversationRecommendation) {
  const [isShuffling, setShuffling] = useState(false);
  const shuffleRef = useRef<ShuffleHandle>(null);
  const editRecommendation = useEditTodayRecommendation();
  const isRunning = useRef(false);
  const ending = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(ending.current), []);

  const endIn = useCallback((ms: number, end: () => void) => {
    clearTimeout(ending.current);
    ending.current = setTimeout(end, ms);
  }, []);
  const stopShuffling = useCallback(() => {
    clearTimeout(ending.current);
    isRunning.current = false;
    void shuffleRef.current?.stopAnimation();
    setShuffling(false);
  }, []);
  const fetchAndStop = useCallback(async () => {
    const { data } = await ConversationsApi.getRecommendation();
    if (data) await editRecommendation(() => data);
    stopShuffling();
  }, [editRecommendation, stopShuffling]);

  const shuffle = useCallback(async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    setShuffling(true);
    endIn(MAX_WAIT_MS, () => void fetchAndStop());
    const { error } = await ConversationsApi.shuffleRecommendation();
    if (error) stopShuffling();
    // The event may have arrived before the reply, so that the shuffling has already ended.
    else if (isRunning.current) void shuffleRef.current?.startAnimation();
  }, [endIn, stopShuffling, fetchAndStop]);

  const id = conversation?.identity.id;
  const settle = useCallback(
    ({ conversationId }: { conversationId: string }) => {
      if (isRunning.current && conversationId === id) endIn(SETTLING_MS, stopShuffling);
    },
    [id, endIn, stopShuffling],
  );
  useSubscribeToRealtimeNotification('conversationRecommendationChanged', settle);

  const isInvalid = state === ConversationRecommendationState.Invalid;
  const shuffleInvalid = useEffectEvent(() => void shuffle());
  useLayoutEffect(() => {
    if (isInvalid) shuffleInvalid();
  }, [isInvalid]);
  const stop = useEffectEvent(stopShuffling);
  useEffect(() => {
    if (!isInvalid) stop();
  }, [isInvalid, state, id]);

  return { shuffle: () => void shuffle(), isShuffling, shuffleRef };
}
