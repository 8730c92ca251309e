import { useRef, useState } from 'react';

import { Button, Column, Footer, Gap, SlideInBottom, StatusBar } from '@/components';
import type { useExercise } from '@/content/exercises';
import { getIsAnswered, TipsFeedbackOptions } from '@/content/rules';
import { useSafeDimensions } from '@/core/theme';
import {
  CONVERSATION_TABS_HEIGHT,
  ConversationRatingBanner,
  ConversationTabsWrapper,
  type ConversationFrameHandle,
} from '@/features/conversations';
import { BookmarkSuccessToast, useBookmarkToast } from '@/features/shared';
import type { ExerciseRecord } from '@contract/content';

import { CelebrationBanner } from './CelebrationBanner';
import { ExerciseHeader } from './ExerciseHeader';
import { ExerciseText } from './ExerciseText';
import { ExerciseToolbar } from './ExerciseToolbar';
import { PartnerExercise } from './PartnerExercise';
import { StatusToast } from './StatusToast';
import { useAnswering } from './useAnswering';
import { useReading } from './useReading';
import { useShareExercise } from './useShareExercise';

type Actions = Pick<ReturnType<typeof useExercise>, 'answer' | 'editAnswer' | 'seen' | 'bookmark'>;

interface Props {
  exercise: ExerciseRecord;
  actions: Actions;
  onQuit: () => void;
}

/** An exercise with its question, and the couple's chat about it. */
export function ExercisePage({ exercise, actions, onQuit }: Props) {
  const { id, status, bookmarked } = exercise;
  const frame = useRef<ConversationFrameHandle>(null);
  const { toast, toggleBookmark } = useBookmarkToast(actions.bookmark);
  const [isMainTab, setIsMainTab] = useState(true);
  const { top, headerHeight } = useSafeDimensions();
  const reading = useReading(exercise, () => void actions.seen());
  const { questionY, setQuestionY, isBeforeQuestion, isInQuestion, onChangeY } = reading;
  const scrollToQuestion = () =>
    frame.current?.scrollTo({
      y: questionY - (top + headerHeight + CONVERSATION_TABS_HEIGHT + 20),
    });
  const answering = useAnswering({ ...actions, exercise, frame, scrollToQuestion });
  const { selected, isEditing } = answering;
  const share = useShareExercise(exercise);

  const head = { exercise, onQuit, bookmark: toggleBookmark, onShare: share };
  const hasStatusToast = isBeforeQuestion && isMainTab;
  const hasButton = isEditing || (isInQuestion && isMainTab && answering.canSubmit);

  return (
    <Column inline="f:1 bg:@backgroundColor">
      <ConversationTabsWrapper
        ref={frame}
        item={exercise}
        type="tip"
        header={<ExerciseHeader {...head} />}
        toolbar={<ExerciseToolbar {...head} />}
        scrollViewProps={{ progressEndPosition: questionY || undefined, onChangeY }}
        onSetIsMainTabVisible={setIsMainTab}
      >
        <ExerciseText exercise={exercise} />
        <PartnerExercise
          exercise={exercise}
          selectedAnswer={selected}
          onSetSelectedAnswer={answering.choose}
          isEditing={isEditing}
          onEditPress={answering.edit}
          onLayout={({ nativeEvent }) => setQuestionY(nativeEvent.layout.y)}
        />
        <CelebrationBanner id={id} status={status} />
        <ConversationRatingBanner
          visible={getIsAnswered({ item: exercise, type: 'tip' })}
          conversationType="tip"
          conversationId={id}
          feedbackOptions={TipsFeedbackOptions}
          onScrollTo={place => frame.current?.scrollTo(place)}
        />
        <Footer />
        <Gap height={20} />
        <Gap bottom />
      </ConversationTabsWrapper>
      {status ? (
        <StatusToast status={status} visible={hasStatusToast} onScrollTo={scrollToQuestion} />
      ) : null}
      <BookmarkSuccessToast
        ref={toast}
        isBookmarked={bookmarked}
        withBottomMargin={hasStatusToast ? 60 : hasButton ? 40 : undefined}
      />
      <SlideInBottom visible={hasButton} inline="@bottom z:2">
        <Button
          below
          tr="tips.cta_select_answer"
          loading={answering.isSending}
          onPress={answering.submit}
          inline="mh:20"
        />
      </SlideInBottom>
      <StatusBar dark />
    </Column>
  );
}
