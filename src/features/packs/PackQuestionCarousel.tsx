import { useEffect, useRef, useState } from 'react';

import { InfiniteCarousel } from '@/components';
import type { CarouselHandle } from '@/components';
import type { PackActions } from '@/content/packs';
import { logWarn } from '@/core/logging';
import { useTranslation } from '@/core/texts';
import type { QuestionPackRecord } from '@contract/content';

import { PackQuestion } from './PackQuestion';

interface Props {
  pack: QuestionPackRecord;
  /** The question that the route asks for. */
  questionIndex: number;
  actions: PackActions;
  source?: string;
}

/** The questions of a pack side by side; after the last one comes the first. */
export function PackQuestionCarousel({ pack, questionIndex, actions, source }: Props) {
  const t = useTranslation();
  const { id: packId, questions, answeredQuestions, totalQuestions } = pack;
  const pages = useRef<CarouselHandle>(null);
  const [start] = useState(() => {
    if (questions[questionIndex]) return questionIndex;
    logWarn(
      `[source: ${source || '-'}] Trying to access out of bounds index ${questionIndex} for pack ${packId} of length ${questions.length}`,
    );
    return 0;
  });
  const [current, setCurrent] = useState(start);

  // A push can ask for another question while the pack is open.
  const asked = useRef(questionIndex);
  useEffect(() => {
    if (asked.current === questionIndex) return;
    asked.current = questionIndex;
    if (questions[questionIndex]) pages.current?.scrollTo({ index: questionIndex });
  }, [questionIndex, questions]);

  const next = () => pages.current?.next();
  const { addAnswer, editUserAnswer, addReaction, viewQuestion } = actions;
  return (
    <InfiniteCarousel
      ref={pages}
      data={questions}
      defaultIndex={start}
      onSnapToItem={setCurrent}
      renderItem={({ item, index }) => (
        <PackQuestion
          {...{ addAnswer, editUserAnswer, addReaction, viewQuestion, pack }}
          question={item}
          title={t('packs.question_title', { current: index + 1, total: questions.length })}
          isVisible={index === current}
          isLast={answeredQuestions === totalQuestions - 1}
          next={next}
          prev={() => pages.current?.prev()}
          onNext={index + 1 < totalQuestions ? next : undefined}
        />
      )}
    />
  );
}
