import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import {
  Column,
  Footer,
  ImageIcon,
  Loading,
  QueryView,
  Row,
  StatusBar,
  Toolbar,
} from '@/components';
import { useQuiz } from '@/content/quizzes';
import { QuizzesFeedbackOptions, useTrackData } from '@/content/rules';
import { useTrackOpenOnData } from '@/core/analytics';
import {
  ConversationRatingBanner,
  ConversationTabsWrapper,
  type ConversationFrameHandle,
} from '@/features/conversations';
import { BookmarkSuccessToast, BookmarkToolbarIcon, useBookmarkToast } from '@/features/shared';
import { ModalManager } from '@/navigation/postActivity';
import { keyedScreen, useParams, useScreenNavigation } from '@/navigation/routes';
import type { QuizRecord } from '@contract/content';

import { QuizHeader } from '../QuizHeader';
import { AnswerCard } from './AnswerCard';
import { OverallResults } from './OverallResults';
import { QuizNextSteps } from './QuizNextSteps';

interface Props {
  quiz: QuizRecord;
  bookmark: () => Promise<{ success: boolean }>;
}

function Results({ quiz, bookmark }: Props) {
  const { id, title, heading, contentTopic, cover, bookmarked, isD0, quizQuestions } = quiz;
  const { dismiss } = useScreenNavigation();
  const { toast, toggleBookmark } = useBookmarkToast(bookmark);
  const frame = useRef<ConversationFrameHandle>(null);
  return (
    <>
      <ConversationTabsWrapper
        ref={frame}
        item={quiz}
        type="quiz"
        toolbar={
          <Toolbar
            title={`${contentTopic?.name ?? ''} - ${heading || title}`}
            rightComponent={
              <Row>
                <BookmarkToolbarIcon bookmarked={bookmarked} onPress={toggleBookmark} />
                <ImageIcon icon="closeIcon" onPress={dismiss} />
              </Row>
            }
          />
        }
        header={
          <QuizHeader
            {...{ title, heading, cover, bookmarked, dismiss }}
            bookmark={toggleBookmark}
          />
        }
      >
        <OverallResults quiz={quiz} />
        {quizQuestions.map((question, index) => (
          <AnswerCard
            key={question.id}
            quizId={id}
            question={question}
            number={index + 1}
            hasTopic={isD0}
          />
        ))}
        <QuizNextSteps quiz={quiz} />
        <ConversationRatingBanner
          visible={Boolean(quiz.userHappiness && quiz.partnerHappiness)}
          conversationType="quiz"
          conversationId={id}
          feedbackOptions={QuizzesFeedbackOptions}
          onScrollTo={place => frame.current?.scrollTo(place)}
        />
        <Footer />
      </ConversationTabsWrapper>
      <BookmarkSuccessToast ref={toast} isBookmarked={bookmarked} />
    </>
  );
}

/** Both partners' results of a quiz, and the chat about it. */
export const QuizResults = keyedScreen('id', OneQuizResults);

function OneQuizResults() {
  const { id, source } = useParams<'QuizResults'>();
  const { dismiss, goBack, goToQuizIntro } = useScreenNavigation();
  const { quiz, error, refresh, isValidating, bookmark } = useQuiz(id);
  const isAnswered = quiz?.userHappiness !== undefined;
  const results = isAnswered ? quiz : undefined;
  useTrackOpenOnData('conversation_opened', useTrackData({ item: results, type: 'quiz' }, source));

  // Users who haven't answered may not see the partner's results, so open the introduction instead.
  const unansweredId = isAnswered || isValidating ? undefined : quiz?.id;
  useFocusEffect(
    useCallback(() => {
      if (!unansweredId) return;
      goBack();
      goToQuizIntro(unansweredId, source);
    }, [unansweredId, source, goBack, goToQuizIntro]),
  );

  return (
    <Column inline="f:1 bg:@backgroundColor">
      <StatusBar dark />
      <QueryView
        data={results}
        error={quiz ? undefined : error}
        refresh={refresh}
        source="quiz"
        goBack={goBack}
        placeholder={
          <>
            <Toolbar
              tr="weekly-quiz.loading_quiz"
              rightComponent={<ImageIcon icon="closeIcon" onPress={dismiss} />}
            />
            <Loading contain />
          </>
        }
      >
        {answered => <Results quiz={answered} bookmark={bookmark} />}
      </QueryView>
      <ModalManager />
    </Column>
  );
}
