import { useEffect, useRef, useState } from 'react';

import { Container, InfiniteCarousel, QueryView, type CarouselHandle } from '@/components';
import { useQuestionPack, type PackActions } from '@/content/packs';
import { useTrackData } from '@/content/rules';
import { useTrackOpenOnData } from '@/core/analytics';
import { logWarn } from '@/core/logging';
import { useTranslation } from '@/core/texts';
import { useEffectEvent } from '@/lib/hooks';
import { ModalManager } from '@/navigation/postActivity';
import {
  keyedScreen,
  useParams,
  useScreenNavigation,
  type PackQuestionTarget,
} from '@/navigation/routes';
import type { QuestionPackRecord } from '@contract/content';

import { PackQuestion } from './PackQuestion';

/** The position wins over the id; without either it is the first question. */
function indexOf({ index, id }: PackQuestionTarget, pack?: QuestionPackRecord) {
  if (typeof index === 'number' && index >= 0) return index;
  return Math.max(pack?.questions.findIndex(question => question.id === id) ?? 0, 0);
}

export const PackQuestions = keyedScreen('packId', Questions);

function Questions() {
  const target = useParams<'PackQuestions'>();
  const { packId = '', source } = target;
  const { goBack } = useScreenNavigation();
  const { questionPack, error, loading, refresh, ...actions } = useQuestionPack(packId);
  const questionIndex = indexOf(target, questionPack);
  const item = questionPack?.questions[questionIndex];
  useTrackOpenOnData('conversation_opened', useTrackData({ item, type: 'pack_question' }, source));

  return (
    <Container fill modal transparent>
      <QueryView
        data={questionPack}
        {...{ error, loading, refresh, goBack }}
        source="pack_questions"
      >
        {pack => <PackQuestionCarousel {...{ pack, questionIndex, target, actions, source }} />}
      </QueryView>
      <ModalManager />
    </Container>
  );
}

interface CarouselProps {
  pack: QuestionPackRecord;
  /** The parameters of the route. Each link brings new ones, even to the same question. */
  target: PackQuestionTarget;
  /** The index of the question in `target`. */
  questionIndex: number;
  actions: PackActions;
  source?: string;
}

/** The questions of a pack as a carousel that loops. */
function PackQuestionCarousel(props: CarouselProps) {
  const { pack, target, questionIndex, actions, source } = props;
  const t = useTranslation();
  const { id: packId, questions, totalQuestions } = pack;
  const pages = useRef<CarouselHandle>(null);
  const [start] = useState(() => {
    if (questions[questionIndex]) return questionIndex;
    logWarn(
      `[source: ${source || '-'}] Trying to access out of bounds index ${questionIndex} for pack ${packId} of length ${questions.length}`,
    );
    return 0;
  });
  const [current, setCurrent] = useState(start);

  // A push can open one of the questions while the pack is open, even the same one again.
  const [openedTarget, setOpenedTarget] = useState(target);
  if (target !== openedTarget) {
    setOpenedTarget(target);
    if (questions[questionIndex]) setCurrent(questionIndex);
  }
  const turn = useEffectEvent(() => pages.current?.scrollTo({ index: current }));
  useEffect(() => turn(), [openedTarget]);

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
          next={next}
          prev={() => pages.current?.prev()}
          onNext={index + 1 < totalQuestions ? next : undefined}
        />
      )}
    />
  );
}
