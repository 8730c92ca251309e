import { useRef, useState } from 'react';

import { Button, Column, Footer, Gap, QueryView, SlideInBottom, StatusBar } from '@/components';
import { useExercise } from '@/content/exercises';
import { getIsAnswered, TipsFeedbackOptions, useTrackData } from '@/content/rules';
import { useAnalytics, useTrackOpenOnData } from '@/core/analytics';
import { useOnce } from '@/core/hooks';
import { useSafeDimensions } from '@/core/theme';
import {
  CONVERSATION_TABS_HEIGHT,
  ConversationRatingBanner,
  ConversationTabsWrapper,
  type ConversationFrameHandle,
} from '@/features/conversations';
import { BookmarkSuccessToast, useBookmarkToast } from '@/features/shared';
import { ModalManager } from '@/navigation/postActivity';
import { keyedScreen, useParams, useScreenNavigation } from '@/navigation/routes';
import type { ExerciseRecord } from '@contract/content';

import { CelebrationBanner } from './CelebrationBanner';
import { ExerciseHeader } from './ExerciseHeader';
import { ExerciseText } from './ExerciseText';
import { ExerciseToolbar } from './ExerciseToolbar';
import { PartnerExercise } from './PartnerExercise';
import { StatusToast } from './StatusToast';
import { useAnswering } from './useAnswering';
import { useReading } from './useReading';

export const Exercise = keyedScreen('id', OneExercise);

function OneExercise() {
  const { id = '', source } = useParams<'ExerciseScreen'>();
  const { goBack } = useScreenNavigation();
  const analytics = useAnalytics();
  const { exercise, error, loading, refresh, ...actions } = useExercise(id);

  const session = {
    session_id: id,
    daily_tip: 1,
    name: exercise?.title,
    source,
    relationship_area: exercise?.topics?.[0]?.name,
  };
  useOnce(() => void analytics.track('session_started', session));
  useTrackOpenOnData('conversation_opened', useTrackData({ item: exercise, type: 'tip' }, source));
  const quit = () => {
    analytics.track('session_quit', session);
    goBack();
  };

  return (
    <Column inline="f:1">
      <QueryView data={exercise} {...{ error, loading, refresh }} source="tip" goBack={quit}>
        {item => <ExercisePage exercise={item} actions={actions} onQuit={quit} />}
      </QueryView>
      <ModalManager />
    </Column>
  );
}

type Actions = Pick<ReturnType<typeof useExercise>, 'answer' | 'editAnswer' | 'seen' | 'bookmark'>;

interface Props {
  exercise: ExerciseRecord;
  actions: Actions;
  onQuit: () => void;
}

/** An exercise with its question, and the couple's chat about it. */
function ExercisePage({ exercise, actions, onQuit }: Props) {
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
  const { selected, isEditing, accepted } = answering;

  const head = { exercise, onQuit, bookmark: toggleBookmark };
  const hasStatusToast = isBeforeQuestion && isMainTab;
  const hasButton = isMainTab && (isEditing || (isInQuestion && answering.canSubmit));

  return (
    <Column inline="f:1 bg:@backgroundColor">
      <ConversationTabsWrapper
        ref={frame}
        item={accepted}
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
        <CelebrationBanner id={id} status={accepted.status} />
        <ConversationRatingBanner
          visible={getIsAnswered({ item: accepted, type: 'tip' })}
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
