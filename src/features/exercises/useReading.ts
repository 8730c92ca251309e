import { useCallback, useEffect, useRef, useState } from 'react';

import { useViewport } from '@/core/theme';
import { useEffectEvent } from '@/lib/hooks';
import type { ExerciseRecord } from '@contract/content';

/** How much of the question must have scrolled into view before the answer can be sent. */
const SUBMIT_MARGIN = 300;

/** Tracks how far an exercise has been read, relative to the position of its question. */
export function useReading({ partnerExercise, status }: ExerciseRecord, seen: () => void) {
  const { height } = useViewport();
  const [questionY, setQuestionY] = useState(0);
  const [isBeforeQuestion, setBeforeQuestion] = useState(Boolean(partnerExercise));
  const [isInQuestion, setInQuestion] = useState(false);
  const [isPastQuestion, setPastQuestion] = useState(false);

  const onChangeY = useCallback(
    (y: number) => {
      setBeforeQuestion(y < questionY - height);
      setInQuestion(y > questionY - height + SUBMIT_MARGIN);
      setPastQuestion(y > questionY - height / 4);
    },
    [questionY, height],
  );

  const isMarkedSeen = useRef(false);
  const markSeen = useEffectEvent(() => {
    isMarkedSeen.current = true;
    seen();
  });
  // The partner's answer may be missing in the cached record and come with the fetched one.
  const hasNews = Boolean(status?.user.hasNonViewedAnswer);
  useEffect(() => {
    if (isPastQuestion && hasNews && !isMarkedSeen.current) markSeen();
  }, [isPastQuestion, hasNews]);

  return { questionY, setQuestionY, isBeforeQuestion, isInQuestion, onChangeY };
}
