import { useEffect, useRef, useState } from 'react';

import {
  Column,
  Container,
  FadeIn,
  Filler,
  Gap,
  QueryView,
  RightShape,
  StatusBar,
  Swiper,
  type SwiperHandle,
} from '@/components';
import { useScreenFocused } from '@/components/system/useScreenFocused';
import { useQuiz } from '@/content/quizzes';
import { usePicksKey, useUnsentPicks } from '@/content/unsentPicks';
import { useAnalytics } from '@/core/analytics';
import { useTranslation } from '@/core/texts';
import { Colors, useViewport } from '@/core/theme';
import { StepsHeader } from '@/features/shared';
import { useEffectEvent } from '@/lib/hooks';
import { keyedScreen, useParams, useScreenNavigation } from '@/navigation/routes';
import type { QuizQuestionRecord, QuizRecord } from '@contract/content';
import type { QuizResponse } from '@contract/quizzes';

import { BeginPage, QuizQuestionPage, ReadyPage } from './QuizPages';
import { SendingPage } from './SendingPage';

/** The background of the statements. */
function QuizBackground({ show }: { show: boolean }) {
  const { width } = useViewport();
  return (
    <Column aria-hidden pointerEvents="none" inline="@fill ov:hidden">
      <FadeIn visible={show} inline="f:1">
        <Gap top />
        <Filler height={84} />
        <RightShape color={Colors.passion3} width={width} />
      </FadeIn>
    </Column>
  );
}

/** The page to open on: the first statement without a score; the sending page when all have one. */
function firstPage(questions: QuizQuestionRecord[], scores: Record<string, number>) {
  const next = questions.findIndex(({ id }) => scores[id] === undefined);
  const rated = next < 0 ? questions.length : next;
  return rated ? rated + 1 : 0;
}

interface PagerProps {
  quiz: QuizRecord;
  submit: (responses: QuizResponse[]) => Promise<boolean>;
  refresh: () => Promise<unknown>;
}

/** An introduction, one page for each statement, and a page that sends all answers and opens the results. */
function QuizPager({ quiz, submit, refresh }: PagerProps) {
  const { id, heading, contentTopic, quizQuestions, current, isD0 } = quiz;
  const t = useTranslation();
  const analytics = useAnalytics();
  const { goBack, dismiss, goToQuizResults } = useScreenNavigation();
  const pager = useRef<SwiperHandle>(null);
  const { picks: scores, pick, send: sendPicks } = useUnsentPicks<number>(id, 'quiz_response');
  const [initialPage] = useState(() => firstPage(quizQuestions, scores));
  const [page, setPage] = useState(initialPage);
  const total = quizQuestions.length;

  const answer = (questionId: string, score: number) => {
    pick(questionId, () => score);
    analytics.track('quiz_question_answered', {
      conversation_id: id,
      score,
      question_id: questionId,
      daily: current && !isD0,
    });
  };
  const [isSent, setSent] = useState(false);
  const send = async () => {
    const responses = quizQuestions.flatMap(({ id: questionId }) => {
      const score = scores[questionId];
      return score === undefined ? [] : [{ questionId, score }];
    });
    // Another tab of the browser has sent the scores, and so deleted them.
    if (responses.length < total) {
      await refresh().catch(() => undefined);
      return false;
    }
    setSent(true);
    const hasArrived = await sendPicks(() => submit(responses));
    if (!hasArrived) setSent(false);
    return hasArrived;
  };
  const isQuestion = page > 0 && page <= total;
  const goToPrevious = isQuestion ? () => pager.current?.previous() : undefined;
  const openResults = () => {
    dismiss();
    goToQuizResults(id, true);
  };
  // The user can answer in another window, and an address can lead here afterwards.
  const isAnsweredElsewhere = quiz.userHappiness !== undefined && !isSent;
  const skip = useEffectEvent(openResults);
  const isFocused = useScreenFocused();
  useEffect(() => {
    if (isAnsweredElsewhere && isFocused) skip();
  }, [isAnsweredElsewhere, isFocused]);
  if (isAnsweredElsewhere) return null;

  return (
    <Column inline="f:1">
      <QuizBackground show={isQuestion} />
      <Swiper
        ref={pager}
        initialIndex={initialPage}
        onPageSelected={({ index }) => index !== undefined && setPage(index)}
      >
        <BeginPage key="begin" />
        {quizQuestions.map((question, index) => (
          <QuizQuestionPage
            key={question.id}
            {...question}
            index={index}
            total={total}
            choice={scores[question.id]}
            onAnswer={answer}
          />
        ))}
        <SendingPage key="sending" send={send} leave={goBack} />
        <ReadyPage key="ready" openResults={openResults} />
      </Swiper>
      <StepsHeader
        title={isD0 ? t('weekly-quiz.welcome_quiz') : contentTopic?.name}
        subtitle={heading}
        color={Colors.primaryColor}
        progress={isQuestion ? page / total : undefined}
        goBack={page === 0 ? goBack : goToPrevious}
        hasPrevious={isQuestion}
      />
    </Column>
  );
}

export const QuizScreen = keyedScreen('id', OneQuiz);

function OneQuiz() {
  const { id } = useParams<'Quiz'>();
  const { goBack } = useScreenNavigation();
  const { quiz, error, loading, refresh, submitResponses } = useQuiz(id);
  const picksKey = usePicksKey();
  return (
    <Container fill>
      <StatusBar dark />
      <QueryView
        data={quiz}
        error={error}
        loading={loading}
        refresh={refresh}
        source="quiz"
        goBack={goBack}
      >
        {found => (
          <QuizPager key={picksKey} quiz={found} submit={submitResponses} refresh={refresh} />
        )}
      </QueryView>
    </Container>
  );
}
