import { useMemo } from 'react';

import {
  Column,
  Footer,
  Gap,
  ImageIcon,
  Label,
  RightShape,
  Row,
  ScrollableContainer,
  StatusBar,
  Toolbar,
} from '@/components';
import { useQuiz } from '@/content/quizzes';
import { Colors } from '@/core/theme';
import { useParams, useScreenNavigation } from '@/navigation/routes';

import { QuestionDiscussionCard } from '../QuestionDiscussionCard';
import { toDiscussionGuide } from './discussionGuide';

/** Sorts the statements of a quiz for a couple that wants to talk about them. */
export function DiscussionGuide() {
  const { id } = useParams<'DiscussionGuide'>();
  const { goBack } = useScreenNavigation();
  const { quiz } = useQuiz(id);
  const groups = useMemo(() => toDiscussionGuide(quiz?.quizQuestions), [quiz]);
  return (
    <ScrollableContainer fill header={<Toolbar tr="weekly-quiz.guide_title" />}>
      <StatusBar dark />
      <Column aria-hidden pointerEvents="none" inline="pos:absolute t:0 r:0">
        <RightShape width={176} color={Colors.passion3} />
      </Column>
      <Column inline="mh:20">
        <Gap top />
        <Row inline="mt:20">
          <Label largeTitle accessibilityRole="header" tr="weekly-quiz.guide_title" inline="f:1" />
          <ImageIcon icon="closeIcon" onPress={goBack} />
        </Row>
        <Label body tr="weekly-quiz.guide_subtitle" inline="mv:10" />
        {quiz
          ? groups.map(({ title, questions }) => (
              <Column key={title}>
                <Label bodyBold accessibilityRole="header" tr={title} inline="mv:10" />
                {questions.map(question => (
                  <QuestionDiscussionCard key={question.id} {...question} quizId={quiz.id} />
                ))}
              </Column>
            ))
          : null}
        <Footer />
      </Column>
    </ScrollableContainer>
  );
}
