import { memo, useMemo } from 'react';

import {
  Card,
  Column,
  Filler,
  Footer,
  Gap,
  ImageIcon,
  Label,
  QueryView,
  RightShape,
  Row,
  ScrollableContainer,
  StatusBar,
  Toolbar,
} from '@/components';
import { useQuiz } from '@/content/quizzes';
import { useCurrentPairing } from '@/core/profile';
import { Colors } from '@/core/theme';
import { useParams, useScreenNavigation } from '@/navigation/routes';
import type { QuizQuestionRecord } from '@contract/content';

import { AnswerFace, areaToColor, PartnerResponseIcon } from '../AnswerFace';
import { toDiscussionGuide } from './guideGroups';

interface Props extends Pick<
  QuizQuestionRecord,
  'id' | 'question' | 'userAnswer' | 'partnerAnswer' | 'area' | 'contentTopic'
> {
  quizId: string;
}

/** An answered statement; a press opens its tip and conversation starters. */
const QuestionDiscussionCard = memo(function QuestionDiscussionCard({
  quizId,
  id,
  question,
  userAnswer,
  partnerAnswer,
  area,
  contentTopic,
}: Props) {
  const { name } = useCurrentPairing();
  const { goToQuestionDetails } = useScreenNavigation();
  return (
    <Card
      onPress={() => goToQuestionDetails(quizId, id)}
      inline="ov:hidden pl:16 pr:12 pv:12 mb:12"
    >
      {contentTopic ? (
        <Label caption1Bold colorLight inline="mb:6">
          {contentTopic.name}
        </Label>
      ) : (
        <Filler height={6} />
      )}
      <Row inline="ai:flex-start">
        <Label caption1 inline="f:1 mr:16">
          {question}
        </Label>
        <AnswerFace answer={userAnswer} color={Colors.primaryColor} name={name} />
        <Filler width={10} />
        <PartnerResponseIcon partnerAnswer={partnerAnswer} />
      </Row>
      <Column
        inline="pos:absolute l:0 t:0 b:0 w:4 btlr:4 bblr:4"
        style={{ backgroundColor: areaToColor(area) }}
      />
    </Card>
  );
});

/** The statements of a quiz, grouped by how well the couple does, for a discussion. */
export function DiscussionGuide() {
  const { id } = useParams<'DiscussionGuide'>();
  const { goBack } = useScreenNavigation();
  const { quiz, error, refresh } = useQuiz(id);
  const groups = useMemo(() => toDiscussionGuide(quiz?.quizQuestions), [quiz]);
  return (
    <ScrollableContainer fill header={<Toolbar tr="weekly-quiz.guide_title" />}>
      <StatusBar dark />
      <Column aria-hidden pointerEvents="none" inline="pos:absolute t:-70 r:0">
        <RightShape width={176} color={Colors.passion3} />
      </Column>
      <Column inline="mh:20">
        <Gap top />
        <Row inline="mt:20">
          <Label largeTitle accessibilityRole="header" tr="weekly-quiz.guide_title" inline="f:1" />
          <ImageIcon icon="closeIcon" onPress={goBack} />
        </Row>
        <Label body tr="weekly-quiz.guide_subtitle" inline="mv:10" />
        <QueryView data={quiz} error={error} refresh={refresh} source="quiz">
          {found =>
            groups.map(({ title, questions }) => (
              <Column key={title}>
                <Label bodyBold accessibilityRole="header" tr={title} inline="mv:10" />
                {questions.map(question => (
                  <QuestionDiscussionCard key={question.id} {...question} quizId={found.id} />
                ))}
              </Column>
            ))
          }
        </QueryView>
        <Footer />
      </Column>
    </ScrollableContainer>
  );
}
