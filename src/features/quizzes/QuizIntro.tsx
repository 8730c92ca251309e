import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import {
  Button,
  Column,
  Footer,
  Gap,
  Loading,
  ScrollableContainer,
  StatusBar,
  Toolbar,
} from '@/components';
import { useScreenFocused } from '@/components/system/useScreenFocused';
import { useQuiz } from '@/content/quizzes';
import { useTrackData } from '@/content/rules';
import { useTrackOpenOnData } from '@/core/analytics';
import { useTranslation } from '@/core/texts';
import { useSafeDimensions } from '@/core/theme';
import {
  BookmarkSuccessToast,
  BookmarkToolbarIcon,
  Introduction,
  useBookmarkToast,
} from '@/features/shared';
import { useShowErrorAlert } from '@/navigation/alerts';
import { keyedScreen, useParams, useScreenNavigation } from '@/navigation/routes';

import { QuizHeader } from './QuizHeader';

/** Presents a quiz before it is taken. If the user has already answered, the results open instead. */
export const QuizIntro = keyedScreen('id', Intro);

function Intro() {
  const { id: givenId, source } = useParams<'QuizIntro'>();
  const t = useTranslation();
  const { top } = useSafeDimensions();
  const { goBack, pop, goToQuiz, goToQuizResults } = useScreenNavigation();
  const { quiz, error, bookmark } = useQuiz(givenId);
  const { toast, toggleBookmark } = useBookmarkToast(bookmark);
  useTrackOpenOnData('conversation_opened', useTrackData({ item: quiz, type: 'quiz' }, source));

  const answeredId = quiz?.userHappiness === undefined ? undefined : quiz.id;
  useFocusEffect(
    useCallback(() => {
      if (!answeredId) return;
      pop();
      goToQuizResults(answeredId, true);
    }, [answeredId, pop, goToQuizResults]),
  );

  const showErrorAlert = useShowErrorAlert();
  const isFocused = useScreenFocused();
  const isMissing = Boolean(error) && !quiz && isFocused;
  useEffect(() => {
    if (!isMissing) return;
    showErrorAlert({ source: 'quiz', error });
    goBack();
  }, [isMissing, error, showErrorAlert, goBack]);

  if (!quiz || answeredId) return <Loading fill goBack={goBack} />;
  const { id, title, isD0, contentTopic, bookmarked, image, cover } = quiz;
  const heading = quiz.heading || title;
  return (
    <Column inline="f:1">
      <ScrollableContainer
        fill
        header={
          <Toolbar
            title={heading}
            back={goBack}
            rightComponent={
              <BookmarkToolbarIcon bookmarked={bookmarked} onPress={toggleBookmark} />
            }
          />
        }
        imageHeader={{
          // Fixed, so that it isn't lower on a narrow phone, where the heading needs more lines.
          imageHeight: 190 + top,
          children: (
            <QuizHeader
              title={isD0 ? t('weekly-quiz.welcome_quiz') : contentTopic?.name}
              {...{ heading, goBack, image, cover, bookmarked }}
              bookmark={toggleBookmark}
            />
          ),
        }}
      >
        <StatusBar dark />
        <Column inline="fg:1 bg:@backgroundColor">
          <Introduction
            waitingTr="weekly-quiz.details_partner_answers"
            hasPartnerAnswer={quiz.partnerHappiness !== undefined}
            goalTr="weekly-quiz.details_goal"
            goal={quiz.goal}
            researchTr="weekly-quiz.details_research"
            research={quiz.research}
            stepsTr="weekly-quiz.details_how-it-works"
            steps={quiz.howItWorks}
            color="passion3"
          />
          <Footer extraMargin={80} />
        </Column>
      </ScrollableContainer>
      <BookmarkSuccessToast ref={toast} isBookmarked={bookmarked} withBottomMargin />
      <Column pointerEvents="box-none" inline="@bottom ph:20">
        <Button tr="weekly-quiz.details_cta" onPress={() => goToQuiz(id, source)} />
        <Gap bottom />
      </Column>
    </Column>
  );
}
